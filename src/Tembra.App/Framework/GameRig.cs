namespace Tembra.App.Framework;

/// <summary>
/// The machinery of one game scene: its timeline, its sound sources and the components around its controller.
/// </summary>
public sealed class GameRig
{
    /// <summary>
    /// Makes the objects and sources, so that a timeline can be laid out before the controller is known.
    /// </summary>
    public GameRig(AudioClip? music)
    {
        Root = new SceneObject("GameController");
        Root.Add(new Intermission());
        Timeline = new SceneObject("Timeline", Root) { Tag = GameTags.MainTimeline }.Add(new TimelinePlayer());
        Music = Camera.Main.Owner.Add(
            new AudioSource
            {
                Clip = music,
                Loop = true,
                PlayOnEnable = true,
            }
        );
        Voice = Source("CharacterAudioSource");
        Voice.Owner.Tag = GameTags.CharacterAudioSource;
        PausedVoice = Source("CharacterAltAudioSource");
        Sfx = Source("SfxAudioSource");
        Signals = Timeline.Add(new SignalTrack { Name = "Signals" });
        VoiceTrack = Timeline.Add(new AudioTrack(Voice) { Name = "Audio Voice" });
        SfxTrack = Timeline.Add(new AudioTrack(Sfx) { Name = "Audio Effects" });
    }

    /// <summary>The object that carries the controllers.</summary>
    public SceneObject Root { get; }

    public TimelinePlayer Timeline { get; }
    public SignalTrack Signals { get; }

    /// <summary>The narration: the host's mouth moves during its clips.</summary>
    public AudioTrack VoiceTrack { get; }

    public AudioTrack SfxTrack { get; }

    public AudioSource Music { get; }
    public AudioSource Voice { get; }

    /// <summary>The host's voice while the timeline stands still.</summary>
    public AudioSource PausedVoice { get; }

    public AudioSource Sfx { get; }

    /// <summary>Replaced by a game with a lip sync of its own.</summary>
    public CharacterAnimator LipSync { get; set; } = new();

    /// <summary>Puts a game together around its controller. Call it while the scene is being built.</summary>
    /// <param name="challenges">Null for a game that runs its own loop.</param>
    /// <param name="mouth">The mouth that moves with the narration.</param>
    /// <param name="view">For a game with a view of its own.</param>
    public void Assemble(
        GameController game,
        ChallengeController? challenges,
        VisualEffetManager effects,
        SpriteResolver? mouth = null,
        ChallengeView? view = null
    )
    {
        Root.Add(new GameProgressData());
        Root.Add(new GameDataController());
        Root.Add(new GameInputController());
        Root.Add(new TimeLineManager { playableDirector = Timeline });
        Root.Add(
            new AudioManager
            {
                mainCameraAudio = Music,
                sfxAudioSource = Sfx,
                characterAudioSource = Voice,
                altCharacterAudioSource = PausedVoice,
            }
        );
        LipSync.mouthSprites = mouth;
        (LipSync.characterVoiceAudioSource, LipSync.altCharacterVoiceAudioSource) = (Voice, PausedVoice);
        Root.Add(LipSync);
        Root.Add(effects);
        if (challenges is not null)
        {
            Root.Add(view ?? new ChallengeView());
            Root.Add(challenges);
        }
        Root.Add(game);
    }

    private AudioSource Source(string name) => new SceneObject(name, Root).Add(new AudioSource());
}
