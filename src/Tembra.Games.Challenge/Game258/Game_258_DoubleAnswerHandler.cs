namespace Tembra.Games.Challenge.Game258;

/// <summary>
/// Between two signals the child taps two options in any order, and the second tap answers through another option.
/// </summary>
public sealed class Game_258_DoubleAnswerHandler : Component
{
    public const int FirstOption = 1;
    public const int ResultOption = 5;

    public required DoubleAnswerHolder answerHolder;
    public int answerGiven;
    public bool isOppStarted;

    public void StartOpportunity() => isOppStarted = true;

    /// <summary>A lone tap is forgotten, or the next pair would need only one.</summary>
    public void EndOpportunity()
    {
        (isOppStarted, answerGiven) = (false, 0);
        answerHolder.Option_1.Part(OptionPart.Mark).Active = answerHolder.Option_2.Part(OptionPart.Mark).Active = false;
    }

    /// <summary>Whether a tap on that option is one of the two.</summary>
    public bool Awaits(SceneObject option) =>
        isOppStarted && (option == answerHolder.Option_1 || option == answerHolder.Option_2);

    public void SubmitAnswer(int answerNumber)
    {
        var option = answerNumber == FirstOption ? answerHolder.Option_1 : answerHolder.Option_2;
        if (!isOppStarted || !option.Require<BoxCollider>().Enabled)
            return;
        (option.Require<BoxCollider>().Enabled, option.Part(OptionPart.Mark).Active) = (false, true);
        var audio = Owner.Require<AudioManager>();
        audio.PlayAudioClip(audio.correctAnswerAudio);
        if (++answerGiven <= 1)
            return;
        answerGiven = 0;
        Owner.Require<ChallengeController>().CheckForCorrectAnswer(ResultOption);
    }

    public sealed record DoubleAnswerHolder(SceneObject Option_1, SceneObject Option_2);
}
