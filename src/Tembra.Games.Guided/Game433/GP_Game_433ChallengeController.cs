/*
 * Runs a card game with a repeating hint on one card. The scene starts the hint, and a right
 * answer or a lost challenge ends it. A routine that is not null means that the hint is running,
 * and wiggleIndex remembers the card to bring to rest.
 */
namespace Tembra.Games.Guided.Game433;

/// <summary>A card game in which one card can be set rocking as a hint, until challenge 2 is over.</summary>
public sealed class GP_Game_433ChallengeController : GuidedController
{
    private const double OneRock = 0.2;
    private const double RestBetweenRocks = 1.5;

    private Routine? wiggleCoroutine;
    private int wiggleIndex;

    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            Mouths = Mouths.FirstAtEnd,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = 3,
        };

    public void ContinousOptionWiggle(int option)
    {
        // A second call would start another loop and lose hold of the first, so it is ignored.
        if (wiggleCoroutine is not null)
            return;
        var card = OptionObject(wiggleIndex = option);
        wiggleCoroutine = StartRoutine(async () =>
        {
            while (true)
            {
                Wiggles.Shake(card, OneRock, cycles: 1);
                // The delay includes the rock itself, so a new one begins every 0.2 + 1.5 = 1.7.
                await Delay(OneRock + RestBetweenRocks);
            }
        });
    }

    protected override void OnAnswer(Answer answer)
    {
        // This stills the cards for the answer but leaves the loop running, so the hint returns
        // after a mistake.
        if (ChallengeId == HintedChallenge)
            Wiggles.StopAll();
    }

    protected override void OnCorrect(Answer answer) => EndHint();

    protected override void OnLost(int challenge) => EndHint();

    private void EndHint()
    {
        if (ChallengeId != HintedChallenge || wiggleCoroutine is null)
            return;
        wiggleCoroutine.Stop();
        wiggleCoroutine = null;
        Wiggles.Stop(OptionObject(wiggleIndex));
    }
}
