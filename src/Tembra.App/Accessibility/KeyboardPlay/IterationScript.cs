using Tembra.Art.Sound;
using Tembra.Engine.UI;
using Link = System.Func<Tembra.App.Accessibility.KeyboardPlay.IterationReference, Tembra.Engine.Scenes.SceneObject?>;

namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>
/// Walks a scene's focus graphs and its settings buttons, passing over whatever cannot be used just now.
/// </summary>
public class IterationScript : Component
{
    protected const int NoButton = -1;

    private static readonly Link Left = node => node.leftSideOption;
    private static readonly Link Right = node => node.rightSideOption;
    private static readonly Link Top = node => node.topSideOption;
    private static readonly Link Bottom = node => node.bottomSideOption;

    public enum activeArray
    {
        Option_Array,
        Canvas_Array,
    }

    /// <summary>One graph for each stage of the game.</summary>
    public List<CurrentChallenge> currentChallenge = [];

    /// <summary>The buttons of the settings panel, in the order of <see cref="SettingsButton"/>.</summary>
    public IReadOnlyList<SceneObject> GearButtonObj = [];

    public AudioClip? clickSFX = Sounds.Click;

    /// <summary>Things that share a row of every graph, whatever else stands around them.</summary>
    public IReadOnlyList<SceneObject> MainRow = [];

    /// <summary>The index of the graph in use.</summary>
    public int tempchallengeID;

    /// <summary>The index of the focused settings button.</summary>
    public int tempIndex = NoButton;

    /// <summary>How many settings buttons are left while captions are off.</summary>
    public int gearArrayCount = (int)SettingsButton.LargeText;

    /// <summary>The focus.</summary>
    public SceneObject? tempHighlightedObject;

    public SceneObject? previousSelectedGameObject;
    public bool isIntrofinished;
    public bool isEndChallengeCompleted;
    public bool isCaptionToggleEnbaled = true;

    /// <summary>Whether the focus is in the game or among the settings buttons.</summary>
    public activeArray _activeObjArray;

    protected AudioManager? audioManagerInstance;

    /// <summary>Also pass over answers that are hidden or switched off, such as those already given.</summary>
    public bool SkipsSpentOptions { get; set; }

    public CurrentChallenge Graph => currentChallenge.ElementAtOrDefault(tempchallengeID) ?? new();

    /// <summary>Whether any arrow may lead to the stop sign while nothing has the focus.</summary>
    protected virtual bool MayBeginAtStopSign => StaticGameValues.CanClickGameOptions;

    private int SettingsButtonCount =>
        isCaptionToggleEnbaled ? GearButtonObj.Count : Math.Min(gearArrayCount, GearButtonObj.Count);

    /// <summary>Whether the object, or its parent, is scaled down to nothing.</summary>
    public static bool CheckColliderSize(SceneObject obj) => IsCollapsed(obj) || IsCollapsed(obj.Parent);

    /// <summary>True when the object lies <em>outside</em> a view centred on the origin.</summary>
    public static bool InsidetheFieldOfView(SceneObject obj) =>
        !Bounds.Around(Vector2.Zero, Camera.Main.View.Size).Contains(obj.Position);

    public static bool HasLiveCollider(SceneObject obj) => obj.IsActive && obj.Get<Collider>() is { Enabled: true };

    public static bool CanBeTouched(SceneObject obj) => HasLiveCollider(obj) && !CheckColliderSize(obj);

    public virtual SceneObject? LeftKeyPressFunCall() => Follow(MoveToPreviousOptionLeftRight, Left, Top);

    public virtual SceneObject? RightKeyPressFunCall() => Follow(MoveToNextOptionLeftRight, Right, Bottom);

    public virtual SceneObject? UpKeyPressFunCall() => Follow(MoveToPreviousOptionUpDown, Top, Right);

    public virtual SceneObject? DownKeyPressFunCall() => Follow(MoveToNextOptionUpDown, Bottom, Right);

    public virtual SceneObject? MoveToNextOptionLeftRight(SceneObject? start) => Walk(start, Right, Bottom);

    public virtual SceneObject? MoveToNextOptionUpDown(SceneObject? start) => Walk(start, Right, Bottom);

    public virtual SceneObject? MoveToPreviousOptionLeftRight(SceneObject? start) => Walk(start, Left, Top);

    public virtual SceneObject? MoveToPreviousOptionUpDown(SceneObject? start) => Walk(start, Right, Top);

    public virtual SceneObject? MoveToNextOptionForGearButtonObj() =>
        SettingsButtonAt(tempIndex + 1 < SettingsButtonCount ? tempIndex + 1 : 0);

    public virtual SceneObject? MoveToPreviousOptionForGearButtonObj() =>
        SettingsButtonAt(tempIndex < 1 ? SettingsButtonCount - 1 : tempIndex - 1);

    /// <summary>
    /// The settings button towards which an arrow points or, where there is none, the next or the one before in their
    /// order.
    /// </summary>
    public SceneObject? SettingsButtonTowards(Key arrow)
    {
        var buttons = GearButtonObj.Take(SettingsButtonCount).ToList();
        return tempHighlightedObject?.Get<Control>() is { } from
            && Focus.Towards(arrow, from, buttons.ConvertAll(button => button.Require<Control>())) is { } beside
                ? SettingsButtonAt(buttons.IndexOf(beside.Owner))
            : arrow is Key.Right or Key.Down ? MoveToNextOptionForGearButtonObj()
            : MoveToPreviousOptionForGearButtonObj();
    }

    /// <summary>The object's node in the graph in use; without an object, the graph's entry.</summary>
    public virtual IterationReference? GetIterationReferenceByCurrentOption(SceneObject? obj) =>
        obj.IsAlive() ? NodeOf(obj) : Graph.iteration.FirstOrDefault();

    /// <summary>True when the focus is to pass over the object.</summary>
    public virtual bool FunctionForIteration(SceneObject obj) =>
        obj.Tag switch
        {
            FocusTags.ExtraOptionsOS or FocusTags.ExtraOptionsDD => SkipsExtraOption(obj),
            FocusTags.GameOptionsOS or FocusTags.GameOptionsDD => SkipsGameOption(obj),
            FocusTags.Host or FocusTags.Avatar => SkipsCharacter(obj),
            FocusTags.StopButton => !obj.IsActive,
            _ => true,
        };

    /// <summary>Moves the focus and its highlight to the object; null takes both away.</summary>
    public virtual void HighlightAndUnHighlightOption(SceneObject? obj)
    {
        HighlightSelectedSprite(obj, withSound: true);
        if (tempHighlightedObject != obj)
            UnHighlightSelectedSprite(tempHighlightedObject);
        tempHighlightedObject = obj;
    }

    /// <summary>True for an option while options take no input.</summary>
    public virtual bool CheckForInteractionManager(SceneObject obj) =>
        obj.Get<InteractionManager>() is not null && !StaticGameValues.CanClickGameOptions;

    public void HighlightSelectedSprite(SceneObject? obj, bool withSound)
    {
        Log.Info($"Log :: name of object {obj}");
        if (withSound && obj.IsAlive())
            audioManagerInstance?.PlayAudioClip(clickSFX);
        HighlightOf(obj)?.Enabled = true;
    }

    public void UnHighlightSelectedSprite(SceneObject? obj) => HighlightOf(obj)?.Enabled = false;

    /// <summary>Hides the highlight and leaves nothing focused.</summary>
    public virtual void ResetTempHighlightedObject()
    {
        UnHighlightSelectedSprite(tempHighlightedObject);
        tempHighlightedObject = null;
        tempIndex = NoButton;
    }

    protected override void OnCreate() => audioManagerInstance = World.Find<AudioManager>();

    protected virtual bool SkipsExtraOption(SceneObject obj) => !CanBeTouched(obj);

    protected virtual bool SkipsGameOption(SceneObject obj) =>
        !StaticGameValues.CanClickGameOptions || (SkipsSpentOptions && !HasLiveCollider(obj));

    protected virtual bool SkipsCharacter(SceneObject obj) =>
        !isIntrofinished || isEndChallengeCompleted || !obj.IsActive;

    /// <summary>
    /// Until the answers are open, only Up leads to the stop sign: a child who is eager to answer would end the game.
    /// </summary>
    protected virtual SceneObject? Start(bool upwards)
    {
        var first = MoveToNextOptionLeftRight(GetIterationReferenceByCurrentOption(null)?.currentOption);
        var waits = first?.Tag == FocusTags.StopButton && !MayBeginAtStopSign;
        return waits && !upwards ? null : first;
    }

    private static bool IsCollapsed(SceneObject? obj) => obj is { Scale.X: <= 0 } or { Scale.Y: <= 0 };

    /// <summary>An object without a frame is itself a highlight, which shows only while it has the focus.</summary>
    private static Renderer? HighlightOf(SceneObject? obj) =>
        obj.IsAlive() ? obj.Get<FocusFrame>() ?? (Renderer?)obj.Get<SpriteRenderer>() : null;

    private IterationReference? NodeOf(SceneObject? obj) => Graph.iteration.Find(node => node.currentOption == obj);

    private SceneObject? SettingsButtonAt(int index)
    {
        _activeObjArray = activeArray.Canvas_Array;
        tempIndex = index;
        return GearButtonObj.ElementAtOrDefault(index);
    }

    /// <summary>Follows a link from the focus, or the fallback link when that only leads back to the focus.</summary>
    private SceneObject? Follow(Func<SceneObject?, SceneObject?> walk, Link link, Link fallback)
    {
        _activeObjArray = activeArray.Option_Array;
        var focus = previousSelectedGameObject = tempHighlightedObject;
        if (!focus.IsAlive() || GetIterationReferenceByCurrentOption(focus) is not { } node)
            return Start(upwards: link == Top);

        var reached = walk(link(node));
        return reached == focus ? walk(fallback(node)) : reached;
    }

    /// <summary>Goes along a row to the first usable object, and on to the next row on coming full circle.</summary>
    private SceneObject? Walk(SceneObject? element, Link step, Link nextRow)
    {
        var rowStart = element;
        for (var steps = 0; element is not null; steps++)
        {
            if (element.IsAlive() && !FunctionForIteration(element))
                return element;
            if (steps > 2 * Graph.iteration.Count || NodeOf(element) is not { } node)
                break;

            element = step(node);
            if (element == rowStart)
                element = rowStart = NodeOf(element) is { } first ? nextRow(first) : null;
        }
        return null;
    }
}
