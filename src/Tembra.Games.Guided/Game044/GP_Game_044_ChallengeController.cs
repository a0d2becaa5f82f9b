namespace Tembra.Games.Guided.Game044;

/// <summary>The options are bare pictures of any size, so each challenge gives them new tap areas.</summary>
public sealed class GP_Game_044_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.Guided with { Reset = Reset.BlankPictures };

    protected override void OnChallengeStarting(int challenge)
    {
        RemoveColliders();
        foreach (var option in Options)
            option.interactionObject.Touchable();
    }

    protected override void OnChallengeEnding(int challenge)
    {
        if (effectManagerInstance.shouldCorrectOptionsFadesBeforeChallengeEnds)
            RemoveColliders();
    }

    private void RemoveColliders()
    {
        foreach (var option in Options)
            option.interactionObject.Get<BoxCollider>()?.Destroy();
    }
}
