using Tembra.Games.Challenge.Sets.Stories;

namespace Tembra.Games.Challenge.Game357;

/// <summary>
/// The story goes on after challenge 1. The first and the last of the six challenges are no part of the score.
/// </summary>
public sealed class Game357_ChallengeOverrideScript : StoryIntroController
{
    private const int ScoredChallenges = 4;
    private const float Enlarged = 1.2f;
    private static readonly int[] Unscored = [1, 6];

    public void StartOppAfterStory()
    {
        isintroplaying = false;
        CallChallengeUpdateDelgate(record: false);
    }

    public override void CallChallengeUpdateDelgate(bool record)
    {
        if (!record || ChallengeId != 1)
        {
            base.CallChallengeUpdateDelgate(record);
            return;
        }
        RecordChallenge();
        isintroplaying = true;
        // After a lost challenge it rests until the next one begins.
        World.Find<GameInactivityController>()?.ShouldTimerWork(true);
        takeInput();
    }

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        StaticGameValues.ChallengeCount = ScoredChallenges;
    }

    protected override void OnCorrect(Answer answer) => answer.Object.Scale = new Vector2(Enlarged);

    protected override void FadeCorrectOptions()
    {
        foreach (var option in Options)
            option.interactionObject.Scale = Vector2.One;
    }

    protected override void CountSuccess()
    {
        if (!Unscored.Contains(ChallengeId))
            base.CountSuccess();
    }
}
