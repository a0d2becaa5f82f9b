/*
 * Runs a card game with one repeating hint. Each challenge starts by ending any hint and resetting
 * the card sizes; opening the hinted challenge then starts a loop that wiggles one card until an
 * answer comes. The loop's handle, coroutineContainerMain, is null whenever no hint is running.
 */
namespace Tembra.Games.Guided.Game485;

/// <summary>
/// Large cards that grow further when they are right. In challenge 2 the second card rocks as a hint.
/// </summary>
public sealed class GP_Game_485ChallengeController : GuidedController
{
    public const float CardScale = 1.4f;
    public const int RockedOption = 1;
    /// <summary>
    /// A tenth more than CardScale: 1.4 × 1.1 = 1.54.
    /// </summary>
    private const float RightCardScale = 1.54f;
    private const double SwellTime = 0.2;
    private const double HintEvery = 1;

    private Routine? coroutineContainerMain;

    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
            Cheer = Cheer.Reward | Cheer.Mark,
            WrongWiggle = WiggleMoment.AfterScore,
            ExtraCorrectDelay = 1,
        };

    public void WiggleOption(int indexNo) => OptionWiggle(indexNo);

    protected override void OnChallengeStarting(int challenge)
    {
        EndHint();
        foreach (var option in Options)
            option.interactionObject.Scale = new Vector2(CardScale);
    }

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        // An existing handle is kept, so a second opening cannot start a second loop.
        if (challenge == HintedChallenge)
            coroutineContainerMain ??= StartRoutine(WiggleCoroutine);
    }

    protected override void OnAnswer(Answer answer) => EndHint();

    protected override void OnCorrect(Answer answer) => answer.Object.ScaleTo(RightCardScale, SwellTime);

    private async Task WiggleCoroutine()
    {
        // The loop has no exit of its own and runs until EndHint stops it.
        while (true)
        {
            OptionWiggle(RockedOption);
            await Delay(HintEvery);
        }
    }

    private void EndHint()
    {
        coroutineContainerMain?.Stop();
        // Without this reset, the hint could not start again.
        coroutineContainerMain = null;
        Wiggles.StopAll();
    }
}
