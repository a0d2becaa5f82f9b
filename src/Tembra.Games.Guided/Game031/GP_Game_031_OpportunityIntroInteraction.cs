namespace Tembra.Games.Guided.Game031;

/// <summary>One of the things that the child taps before a question.</summary>
public sealed class GP_Game_031_OpportunityIntroInteraction : Component, IKeyboardTarget
{
    private GP_Game_031_OverrideScript gpInstance = null!;

    public void Tap()
    {
        if (Owner.IsActive && gpInstance.introCanClickGameOptions)
            gpInstance.ReactionAfterTouchingObject(Owner);
    }

    protected override void OnCreate() => gpInstance = World.Find<GP_Game_031_OverrideScript>()!;

    protected override void OnTap() => Tap();
}
