namespace Tembra.Games.Challenge.Game624;

/// <summary>Speaks prompts and corrections, one at a time, while the timeline stands still and a book may lie open.</summary>
internal sealed class BookNarrator(Game_624_ChallangeController game)
{
    private const double SettlingTime = 0.15;
    private const double LastChoiceTime = 1.13;
    private const double LastCorrectedChoiceTime = 3.67;

    // The seconds that pass before each option is named, in the list of choices and in the correction that repeats it.
    private static readonly double[] ChoiceCues = [0.96, 2.45, 1.6];
    private static readonly double[] CorrectionCues = [4.45, 2.02, 1.58];

    private Routine? QuestionPromptCoroutine;

    private AudioSource? Voice => game.audioManagerInstance.altCharacterAudioSource;

    public void PlayQuestionPrompts(AudioClip question, Action then) =>
        QuestionPromptCoroutine = game.StartRoutine(async () =>
        {
            await Wait.Seconds(Narrate(question));
            Narrate(game.choicesClip);
            await PointOutOptions(ChoiceCues, LastChoiceTime);
            await Wait.Seconds(Narrate(game.tapPrompt));
            Finish(then);
        });

    public void PlayIncorrectClip(AudioClip IncorrectClip, bool namesChoices, Action then) =>
        QuestionPromptCoroutine = game.StartRoutine(async () =>
        {
            await Wait.Seconds(SettlingTime);
            var length = Narrate(IncorrectClip);
            if (namesChoices)
                await PointOutOptions(CorrectionCues, LastCorrectedChoiceTime);
            else
                await Wait.Seconds(length);
            Finish(then);
        });

    public void Stop()
    {
        if (QuestionPromptCoroutine is { IsRunning: true } speaking)
            Finish(speaking.Stop);
    }

    /// <returns>The clip's length.</returns>
    private double Narrate(AudioClip clip)
    {
        StaticGameValues.StampTouch();
        game.timeLineControllerInstance.Pause();
        if (Voice is { } voice)
        {
            voice.Stop();
            game.audioManagerInstance.PlayAudioClipForLipSync(clip);
            SRTRenderer.Caption(clip);
        }
        return clip.Length;
    }

    private async Task PointOutOptions(double[] cues, double afterwards)
    {
        foreach (var (option, wait) in cues.Index())
        {
            await Wait.Seconds(wait);
            game.WiggleOption(option);
        }
        await Wait.Seconds(afterwards);
    }

    private void Finish(Action then)
    {
        Voice?.Stop();
        World.Find<SRTRenderer>()?.InterruptCodeGeneratedCcAndContinueGameplay();
        then();
    }
}
