namespace Tembra.Games.Challenge.Game611;

/// <summary>A shell that rocks from one tap until the next. It is never an answer.</summary>
public sealed class Override_Game_611_wiggleShells : GameOption<Override_Game_611_ChallengeController>
{
    private const double CycleTime = 0.2;

    private bool isWiggling;
    private Routine? rocking;

    public override void Tap()
    {
        if (!Owner.IsActive || !StaticGameValues.CanClickGameOptions || IsDraggable)
            return;
        isWiggling = !isWiggling;
        // A second routine would take the first one's tilt for the shell's rest.
        if (isWiggling && rocking is not { IsRunning: true })
            rocking = StartRoutine(WiggleOptionForGame_611);
    }

    public void StopWiggle() => isWiggling = false;

    protected override void OnEnable() => Game.stopAllwigging += StopWiggle;

    protected override void OnDisable() => Game.stopAllwigging -= StopWiggle;

    private async Task WiggleOptionForGame_611()
    {
        while (isWiggling)
            await VisualEffetManager.WiggleOption(Owner, CycleTime, cycles: 1, endless: false);
    }
}

/// <summary>The arrows reach the shells only while answers are taken.</summary>
public sealed class Override_Game_611_KeyBoardAccessibility() : StageKeyboard(new() { SkipsExtrasWhileBlocked = true });
