using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game566;

/// <summary>Two monsters watch, and have a move for each challenge. Giving up is recorded as a time-out.</summary>
public sealed class Override_GP_Game_566_ChallengeController : RotatingCardsController
{
    public const int MonsterMoves = 5;

    public required Animator leftMonster;
    public required Animator rightMonster;
    public bool scaleAfterCorrectAnswer;

    protected override Mouths Mouths => Mouths.SecondAfterIntro;
    protected override HintMoments HintMoments => HintMoments.AfterQuestion;
    protected override Cheer Cheer => Cheer.Sound;
    protected override double? GrowTime => scaleAfterCorrectAnswer ? 0 : null;
    protected override double CardFadeTime => 0.3;
    protected override GiveUpRule ThirdWrongAnswer => GiveUpRule.TimedOut;

    public static string TriggerOf(int status) => $"Op{status}";

    public void PlayMonsterAnimation(int status)
    {
        if (status is < 1 or > MonsterMoves)
            return;
        leftMonster.SetTrigger(TriggerOf(status));
        rightMonster.SetTrigger(TriggerOf(status));
    }

    protected override void CountCorrectAnswer(Answer answer)
    {
        base.CountCorrectAnswer(answer);
        if (challengeCompleted)
            PlayRewardAt(answer.Object.Position);
    }

    protected override void WiggleWrongAnswer(Answer answer) => Wiggles.Shake(answer.Object.Parent);
}
