namespace Tembra.Games.Challenge.Shared;

/// <summary>A poof game in which a prompt that ends before the question has been asked opens no wait for an answer.</summary>
public abstract class QuestionFirstController : PoofPairController
{
    private bool questionFinished;

    public override void StartChallenge()
    {
        questionFinished = false;
        base.StartChallenge();
    }

    public override void QuestionFinished()
    {
        base.QuestionFinished();
        questionFinished = true;
    }

    protected override void OnPromptFinished()
    {
        if (questionFinished)
            base.OnPromptFinished();
    }

    protected override void OnAnswer(Answer answer)
    {
        ResetRotationBeforeAnswerCheck();
        questionFinished = true;
    }

    private void ResetRotationBeforeAnswerCheck() => Wiggles.StopAll();
}
