namespace Tembra.Games.Guided.Game611;

/// <summary>An answer, or a shell that rocks from one tap until the next. A shell always finishes its swing.</summary>
public sealed class Override_GP_Game_611_InteractionManager : GameOption<Override_GP_Game_611_ChallengeController>
{
    private const double SwingTime = Wiggler.RockTime / 2;

    public ObjectType objectType;

    private bool isWiggling;
    private Routine? swings;

    public enum ObjectType
    {
        optionsObject,
        wiggleObject,
    }

    /// <summary>A shell is no answer, so it does not matter which answers have been found.</summary>
    protected override bool TakesTap =>
        objectType == ObjectType.optionsObject
            ? base.TakesTap
            : StaticGameValues.CanClickGameOptions && !StaticGameValues.IsChallengeCompleted;

    public void StopWiggle() => isWiggling = false;

    protected override void OnEnable() => Game.stopAllwigging += StopWiggle;

    protected override void OnDisable() => Game.stopAllwigging -= StopWiggle;

    protected override void SubmitTap()
    {
        if (objectType == ObjectType.optionsObject)
            base.SubmitTap();
        else if ((isWiggling = !isWiggling) && swings is not { IsRunning: true })
            swings = StartRoutine(WiggleOptionForGame_611);
    }

    private async Task WiggleOptionForGame_611()
    {
        while (isWiggling)
            await VisualEffetManager.WiggleOption(Owner, SwingTime, cycles: 1, endless: false);
    }
}

/// <summary>The shells are out of reach whenever the answers are.</summary>
public sealed class Override_GP_Game_611_KeyboardAccessibilityManagerGenericScript()
    : StageKeyboard(new() { SkipsExtrasWhileBlocked = true });
