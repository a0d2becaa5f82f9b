namespace Tembra.Games.Challenge.Sets.Popping;

/// <summary>Options pop up in smoke, a right one is marked, and the host cheers along with the child.</summary>
public abstract class PoppingController : ChallengeController
{
    private const int LastChallenge = 5;

    public required ParticleEmitter smokePuff;
    public required AudioClip objectsPop;

    protected static readonly PlayRules PoppingRules = PlayRules.Marked with
    {
        WrongAnswers = WrongAnswerRule.Standard,
        ClearsMarks = true,
        ThirdWrongAnswer = GiveUpRule.TimedOut,
    };

    public override PlayRules PlayRules => PoppingRules;

    /// <summary>Whether right answers are collected one after another, and only the last one is cheered.</summary>
    protected virtual bool FindsThemAll => false;

    /// <summary>Seconds in which the options go when the last challenge is given up.</summary>
    protected virtual double LastClearingTime => FadeSpeed;

    public override void Celebrate()
    {
        if (!FindsThemAll || challengeCompleted)
        {
            base.Celebrate();
            CheerHost();
        }
    }

    protected abstract void CheerHost();

    protected override void RevealOptions()
    {
        base.RevealOptions();
        smokePuff.Play();
        audioManagerInstance.PlayAudioClip(objectsPop);
    }

    protected override void ScoreCorrectTap(Answer answer)
    {
        base.ScoreCorrectTap(answer);
        if (!FindsThemAll)
            return;
        answer.Object.Require<Collider>().Enabled = false;
        if (!challengeCompleted)
            AcceptOptionInput();
        Celebrate();
    }

    protected override async Task FollowUp(Answer answer)
    {
        timeLineControllerInstance.Pause();
        if (GivesUp)
            await OnThirdMistake();
        else if (HasAllCorrectAnswers || !answer.IsCorrect)
            await PlayFeedback(answer);
    }

    protected override void BringOptionsBack()
    {
        if (GivesUp && ChallengeId == LastChallenge)
        {
            FadeAllOptions(LastClearingTime);
            CallOptionVisibilityDelegate();
        }
        else
            base.BringOptionsBack();
    }

    protected override void OnQuestionClearing(int challenge) => HideMarks(_ => true);
}
