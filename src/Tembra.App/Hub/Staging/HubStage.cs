using Tembra.Art.Backdrops;
using Tembra.Art.Characters;
using Tembra.Art.Sketching;
using Tembra.Art.Speech;

namespace Tembra.App.Hub.Staging;

/// <summary>
/// What every scene of the hub stands on: a backdrop, music, one timeline and a voice that moves a mouth.
/// </summary>
/// <remarks>Places are given in stage pixels from the upper left corner, as the backdrops are drawn.</remarks>
public sealed class HubStage
{
    private const float SmallestTarget = 1.25f;
    private static readonly Vector2 HostPlace = new(120, 712);

    private readonly GameRig rig;
    private readonly List<SceneObject> touchables = [];
    private readonly HubKeyboardAccessibility keys = new();

    public HubStage(Backdrop backdrop, AudioClip music, Language language, SceneObject? parent = null)
    {
        Language = language;
        Root = new SceneObject(backdrop.Name, parent);
        backdrop.Build(Root);
        rig = new GameRig(music);
        rig.Root.Parent = Root;
        Timeline = rig.Root.Add(new TimeLineManager { playableDirector = rig.Timeline });
        Audio = rig.Root.Add(
            new AudioManager
            {
                mainCameraAudio = rig.Music,
                sfxAudioSource = rig.Sfx,
                characterAudioSource = rig.Voice,
            }
        );
        Lips = rig.Root.Add(new CharacterAnimator { characterVoiceAudioSource = rig.Voice });
        Script = new HubScript(rig, Lips, language);
    }

    public Language Language { get; }

    /// <summary>Where the picture that explains the keys shows.</summary>
    public Vector2 KeyHintPlace { get; init; } = new(0, 3.05f);

    public SceneObject Root { get; }

    public TimeLineManager Timeline { get; }

    public AudioManager Audio { get; }

    public CharacterAnimator Lips { get; }

    public HubScript Script { get; }

    /// <summary>Plays the timeline from the start of a segment.</summary>
    public void Play(Segment segment) => Timeline.PauseAndJumpToTime(segment.Start);

    /// <summary>Stands still for the child.</summary>
    public void Rest() => Timeline.Pause();

    /// <summary>Plays an effect in place of any that still sounds.</summary>
    public void Sound(AudioClip clip)
    {
        rig.Sfx.Stop();
        Audio.PlayAudioClip(clip);
    }

    public SceneObject Picture(string name, Sprite sprite, float x, float y, SortingLayer layer = SortingLayer.Default)
    {
        var thing = new SceneObject(name, Root) { Position = Drawn.OnStage(x, y) };
        thing.Add(new SpriteRenderer { Sprite = sprite, SortingLayer = layer });
        return thing;
    }

    /// <summary>A picture that answers a touch, with an animator for its moves.</summary>
    public Touchable Prop(string name, Sprite sprite, float x, float y, params AnimationClip[] moves)
    {
        var thing = Picture(name, sprite, x, y);
        thing.Add(new Animator { States = new AnimationSet().With([PropMoves.Nudge, .. moves]) });
        return Touch(thing, sprite.Bounds, new Touchable());
    }

    /// <summary>Makes an object a target for finger and keyboard, never smaller than a child can hit.</summary>
    public T Touch<T>(SceneObject thing, Bounds area, T touchable)
        where T : Touchable
    {
        thing.Add(BoxCollider.Over(area.Union(Bounds.Around(area.Center, new Vector2(SmallestTarget) / thing.Scale))));
        touchables.Add(thing);
        return thing.Add(touchable);
    }

    public SpeakingHost Host(Character character) => Host(character, HostPlace.X, HostPlace.Y, 1);

    public SpeakingHost Host(Character character, float x, float y, float size)
    {
        var figure = character.Create(Root);
        (figure.Owner.Position, figure.Owner.Scale) = (Drawn.OnStage(x, y), new Vector2(size));
        Lips.mouthSprites ??= figure.Mouth;
        return figure.Owner.Add(new SpeakingHost { lips = Lips, figure = figure });
    }

    /// <summary>Takes a fixture that was made at the scene's root under this stage.</summary>
    public T Adopt<T>(T fixture)
        where T : Component
    {
        var top = fixture.Owner;
        while (top.Parent is { } above)
            top = above;
        top.Parent = Root;
        return fixture;
    }

    /// <summary>Where the arrows begin: at the first of these that is switched on.</summary>
    public void KeysBeginAt(params IEnumerable<Touchable> things) =>
        keys.Beginnings = [.. things.Select(thing => thing.Owner)];

    /// <summary>Adds keyboard play and captions. It comes last, when everything else is on the stage.</summary>
    public void Finish(params IEnumerable<SceneObject> alsoFocusable)
    {
        Adopt(CaptionRig.Add());
        keys.MainRow = touchables.FindAll(thing => thing.Get<Door>() is not null);
        KeyboardRig.Add(keys, KeyHints.ForChoosing, [touchables.Concat(alsoFocusable)]);
        keys.touchAreaPannel!.Require<AccessibilityPopUpHandler>().targetPopUp.Owner.Position = KeyHintPlace;
        Adopt(keys);
    }

    /// <summary>For a stage that stands in the control panel's scene, which outlasts it.</summary>
    public void Destroy()
    {
        rig.Music.Destroy();
        Root.Destroy();
    }
}
