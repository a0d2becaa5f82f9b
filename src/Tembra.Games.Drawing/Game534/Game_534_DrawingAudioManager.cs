namespace Tembra.Games.Drawing.Game534;

/// <summary>A child who asks for the prompt hears the story first, and the second time the story alone.</summary>
public sealed class Game_534_DrawingAudioManager : DrawingAudioManager
{
    public required AudioClip gameStory;

    protected override void RepeatOpportunityPrompt() => StartRoutine(PlayStoryAgain);

    protected override bool IsRepeatable(AudioClip? clip) => clip == gameStory || base.IsRepeatable(clip);

    /// <summary>An empty page is recorded as such, also for a child who has gone.</summary>
    protected override void CloseDrawing()
    {
        if (HasDrawing)
            base.CloseDrawing();
        else
            AnnounceEnd();
    }

    private async Task PlayStoryAgain()
    {
        if (await Narrate(gameStory) && promptRepeat <= 1)
            PlayAudio(GetGamePromptClip());
    }
}

public sealed class Game_534_Override_PaintManger : HostedPaintManager;

public sealed class Game_534_PulsatingBtn : DrawingDoneButton;

public sealed class Game_534_DrawingGamePlaySFXClip : DrawingGamePlaySFXClip;
