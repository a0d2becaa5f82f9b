namespace Tembra.Games.Challenge.Game519;

/// <summary>
/// The first two options are answers. The others are tapped or dragged before the question, and never judged.
/// </summary>
public sealed class Game_519_InteractionManager : GameOption<Game_519_ChallengeController>
{
    protected override void SubmitTap()
    {
        if (sequanceId < Game_519_ChallengeController.AnswerCount)
            base.SubmitTap();
        else
            Game.CheckAfterIntroInteractionForOptionSelction(Owner, sequanceId);
    }

    protected override void PickUp()
    {
        Game.StickPileWiggle(false);
        base.PickUp();
    }

    /// <summary>Once it has been carried, it counts wherever it is let go.</summary>
    protected override void Drop(SceneObject? zone)
    {
        effectManagerInstance.ResetLayerOfOption(Owner);
        Game.PauseTimeline();
        Game.CheckAfterIntroInteractionForDragDrop(Owner, sequanceId);
    }
}
