namespace Tembra.Games.Guided.Game624;

/// <summary>The lines that the controller speaks by itself, while the timeline stands still.</summary>
internal sealed class BookSpeech(ChallengeController game)
{
    /// <summary>Lets the section that was jumped to begin.</summary>
    private const double SettlingTime = 0.1;

    private Routine? speaking;

    public bool IsSpeaking => speaking is { IsRunning: true };

    private AudioSource? Voice => game.audioManagerInstance.altCharacterAudioSource;

    /// <summary>Goes to a section, holds it for the length of the line, and then does what follows.</summary>
    public void Say(double section, AudioClip clip, Action then)
    {
        Stop();
        game.JumpToSpecificTime(section);
        speaking = game.StartRoutine(async () =>
        {
            await Wait.Seconds(SettlingTime);
            StaticGameValues.StampTouch();
            game.timeLineControllerInstance.Pause();
            game.audioManagerInstance.PlayAudioClipForLipSync(clip);
            await Wait.Seconds(clip.Length);
            then();
        });
    }

    public void Stop()
    {
        if (!IsSpeaking)
            return;
        speaking!.Stop();
        Voice?.Stop();
    }
}
