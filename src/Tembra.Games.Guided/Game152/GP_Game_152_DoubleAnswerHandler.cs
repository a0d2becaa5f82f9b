namespace Tembra.Games.Guided.Game152;

/// <summary>Takes an answer that is given by tapping both of two objects.</summary>
public sealed class GP_Game_152_DoubleAnswerHandler : Component
{
    /// <summary>The option that stands for both.</summary>
    public const int BothOption = 3;

    public required DoubleAnswerHolder answerHolder;
    public bool isOppStarted;
    private int answerGiven;

    public void StartOpportunity() => (isOppStarted, answerGiven) = (true, 0);

    public void SubmitAnswer(int answerNumber)
    {
        if (!isOppStarted)
            return;
        var tapped = answerNumber == 0 ? answerHolder.option_1 : answerHolder.option_2;
        (tapped.Require<Collider>().Enabled, tapped.Part(OptionPart.Mark).Active) = (false, true);
        Owner.Require<AudioManager>().PlaySfxAudios(true);
        if (++answerGiven > 1)
            Owner.Require<ChallengeController>().CheckForCorrectAnswer(BothOption);
    }

    public void EndOpportunity() =>
        isOppStarted =
            answerHolder.option_1.Part(OptionPart.Mark).Active =
            answerHolder.option_2.Part(OptionPart.Mark).Active =
                false;

    /// <summary>The two objects, which are marked as they are tapped.</summary>
    public sealed record DoubleAnswerHolder(SceneObject option_1, SceneObject option_2);
}
