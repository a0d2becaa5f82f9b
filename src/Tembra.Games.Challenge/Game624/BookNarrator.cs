/*
 * Runs speech as a routine on the game and, when the last clip ends, silences the voice and calls
 * the given continuation. QuestionPromptCoroutine holds the routine last started, prompt or
 * correction alike, so Stop can cut off either.
 */
namespace Tembra.Games.Challenge.Game624;

/// <summary>
/// Speaks prompts and corrections, one at a time, while the timeline stands still and a book may lie open.
/// </summary>
internal sealed class BookNarrator(Game_624_ChallangeController game)
{
    private const double SettlingTime = 0.15;

    private Routine? QuestionPromptCoroutine;

    private AudioSource? Voice => game.audioManagerInstance.altCharacterAudioSource;

    public void PlayQuestionPrompts(VoiceClip question, Action then) =>
        QuestionPromptCoroutine = game.StartRoutine(async () =>
        {
            foreach (var clip in new[] { question, game.choicesClip, game.tapPrompt })
                await Narrate(clip);
            Finish(then);
        });

    public void PlayIncorrectClip(VoiceClip IncorrectClip, Action then) =>
        QuestionPromptCoroutine = game.StartRoutine(async () =>
        {
            await Wait.Seconds(SettlingTime);
            await Narrate(IncorrectClip);
            Finish(then);
        });

    public void Stop()
    {
        // The routine's own Stop takes the place of the continuation, so whoever interrupts must
        // carry the game on.
        if (QuestionPromptCoroutine is { IsRunning: true } speaking)
            Finish(speaking.Stop);
    }

    /// <summary>Each option wiggles as it is named.</summary>
    private async Task Narrate(VoiceClip clip)
    {
        StaticGameValues.StampTouch();
        game.timeLineControllerInstance.Pause();
        Voice?.Stop();
        game.audioManagerInstance.PlayAudioClipForLipSync(clip);

        var spoken = 0.0;
        foreach (var sentence in clip.Caption)
            if (WhichStory.OptionNamedIn(sentence, clip.Language) is { } option)
            {
                // Sentence starts count from the start of the clip, so the time already waited is
                // taken off. Options named at 1 and 2.5 seconds in a clip of 4 give waits of 1,
                // 1.5 and 1.5.
                await Wait.Seconds(sentence.Start - spoken);
                spoken = sentence.Start;
                game.WiggleOption(option);
            }
        await Wait.Seconds(clip.Length - spoken);
    }

    private void Finish(Action then)
    {
        Voice?.Stop();
        then();
    }
}
