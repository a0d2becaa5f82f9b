namespace Tembra.Games.Guided.Game484;

/// <summary>One of the two cards that are tapped, or a number of the bar, which is dragged into the equation.</summary>
public sealed class InteractionManager_GP_Game_484 : InteractionManager
{
    public bool isOptionSelection;

    protected override bool IsDraggable => !isOptionSelection;

    private ChallengeController_GP_Game_484 Game => (ChallengeController_GP_Game_484)challengeControllerInstance;

    protected override void PickUp()
    {
        Game.ChallengeScheduleMethod(Cue.StopWiggle);
        audioManagerInstance.PlayAudioClip(Game.optionClickAudio);
        base.PickUp();
    }

    protected override void Drop(SceneObject? zone) => Game.SetEquationBeforeAnswerCheck(Owner, zone, sequanceId);
}

/// <summary>The number in an answer box. Carried out of it and let go anywhere, it goes in a poof.</summary>
public sealed class AnswerInteractionManager_GP_Game_484 : LoosePiece
{
    public override bool CanBeDragged => Game.CanTakeOut(Picture);

    private ChallengeController_GP_Game_484 Game => field ??= World.Find<ChallengeController_GP_Game_484>()!;

    protected override bool Deliver()
    {
        Game.TakeOut(Picture);
        return false;
    }
}

/// <summary>The focus passes over whatever is hidden, and carries placed numbers as it does those of the bar.</summary>
public sealed class KeyboardAccessibilityManagerGenericScript_GP_Game_484 : StageKeyboard;
