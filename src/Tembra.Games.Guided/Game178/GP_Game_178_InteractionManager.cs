namespace Tembra.Games.Guided.Game178;

/// <summary>An option that stops the hinting wiggle when the child takes it up.</summary>
public sealed class GP_Game_178_InteractionManager : GameOption<GP_Game_178_ChallengeController>
{
    protected override void PickUp()
    {
        Game.ResetWiggleClip();
        base.PickUp();
    }
}
