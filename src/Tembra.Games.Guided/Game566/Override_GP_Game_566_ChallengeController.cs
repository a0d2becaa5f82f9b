/*
 * Adds a pair of dancing monsters to the card game's rules. The scene supplies both animators and
 * calls PlayMonsterAnimation, which sets the same trigger on the two so that they dance together.
 */
using Tembra.Games.Guided.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game566;

/// <summary>Two monsters watch, and have a move for each challenge. Giving up is recorded as a time-out.</summary>
public sealed class Override_GP_Game_566_ChallengeController : CardsController
{
    public const int MonsterMoves = 5;

    public required Animator leftMonster;
    public required Animator rightMonster;

    protected override PlayRules CardRules { get; } =
        MiddleCardRules with
        {
            Mouths = Mouths.SecondAfterIntro,
            ThirdWrongAnswer = GiveUpRule.TimedOut with { CountsSuccess = true },
            HintMoments = HintMoments.AfterQuestion,
        };

    public static string TriggerOf(int status) => $"Op{status}";

    public void PlayMonsterAnimation(int status)
    {
        // Numbers outside 1 to 5 have no move and are ignored, so a further round simply passes
        // without a dance.
        if (status is < 1 or > MonsterMoves)
            return;
        leftMonster.SetTrigger(TriggerOf(status));
        rightMonster.SetTrigger(TriggerOf(status));
    }

    /// <summary>
    /// The parent is shaken, so the frame moves together with the picture in it.
    /// </summary>
    protected override void WiggleWrongAnswer(Answer answer) => WiggleAsWrong(answer.Object.Parent);
}
