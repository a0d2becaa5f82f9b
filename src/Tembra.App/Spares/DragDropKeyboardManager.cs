/*
 * Each frame this turns key presses into focus moves, presses and drags, in one of two modes:
 * playGame sends the arrows to the game's objects, otherwise they walk the settings buttons. The
 * focused object is the shared state that ties the steps together: moving sets it, the use key
 * hands it to HandlePlayerInteraction, and a carried object is moved through it. Carrying is
 * tracked by Pointer.TakenByKey, which decides whether arrows change the focus or steer.
 * ResetSelection clears the focus and ends a carry, and runs at touch, mode switch, game end and
 * disable.
 */
using Tembra.Engine.UI;

namespace Tembra.App.Spares;

/// <summary>
/// Self-contained keyboard play for a drag game with one focus graph. It reads the keys and tags its objects itself.
/// </summary>
public class DragDropKeyboardManager : IterationManager
{
    private static readonly Key[] Arrows = [Key.Up, Key.Down, Key.Left, Key.Right];

    /// <summary>In units a second.</summary>
    public float dragSpeed = 0.1f;

    public SpriteBorder spriteBorder = new();

    /// <summary>The stop sign, then the host and the avatar.</summary>
    public required IReadOnlyList<SceneObject> staticGameObjects;

    public required IReadOnlyList<SceneObject> dragDropObjects;

    /// <summary>Shown from the first arrow key until <see cref="OnMouseInteraction"/>.</summary>
    public SceneObject? dragDropManager;

    public GameInactivityController? gameInactivityController;

    /// <summary>The keys act on the game rather than on the settings panel.</summary>
    public bool playGame = true;

    /// <summary>The stop sign was pressed by key and waits for the second press.</summary>
    public bool pressStopButton;

    private SettingsPanel settings = null!;

    public KeyboardDrag Carry { get; } = new();

    /// <summary>True while <em>nothing</em> is carried.</summary>
    public bool initDrag => Pointer.TakenByKey is null;

    /// <summary>
    /// A focused object that has since been destroyed reads as null, so callers need only a null
    /// check.
    /// </summary>
    public SceneObject? selectedGameObject => tempHighlightedObject.IsAlive() ? tempHighlightedObject : null;

    private StopButtonController? FocusedStopSign => selectedGameObject?.GetInParent<StopButtonController>();

    public void GetInactivityController() => gameInactivityController = World.Find<GameInactivityController>();

    /// <summary>Ends keyboard play; the scene calls it at a touch.</summary>
    public virtual void OnMouseInteraction()
    {
        // The order matters when the settings are open: ToggleToGameObject focuses a game object,
        // and the reset after it clears that focus again.
        dragDropManager?.Active = false;
        if (!playGame)
            ToggleToGameObject();
        ResetSelection();
    }

    public virtual void ReplaceInList(SceneObject toReplace, SceneObject replacement)
    {
        Graph.ReplaceGameObject(toReplace, replacement);
        ResetSelection();
    }

    /// <summary>The game is over: nothing can be touched any more.</summary>
    public virtual void EndGameObjectSetter()
    {
        ProcessGameObjectsCollider(dragDropObjects.Concat(staticGameObjects));
        ResetSelection();
    }

    public virtual void ResetSelection()
    {
        ResetTempHighlightedObject();
        (previousSelectedGameObject, tempchallengeID) = (null, 0);
        // DragGameObject moves only the focused object, so a carry must end together with the
        // focus.
        Pointer.TakeBackFromKeys();
    }

    /// <summary>
    /// The arrows are read here while this component is enabled, so the engine's own focus
    /// navigation stays off until OnDisable turns it back on.
    /// </summary>
    protected override void OnEnable() => Focus.NavigationEnabled = false;

    protected override void OnStart()
    {
        settings = new SettingsPanel();
        GearButtonObj = settings.FrameButtons(spriteBorder);
        UpdateTag();
        Carry.FitToView();
    }

    protected override void OnUpdate()
    {
        // While Focus.Trap is set, keys do nothing here, neither moving the focus nor steering a
        // carried object.
        if (Focus.Trap is not null)
            return;
        // With an object in hand the arrows belong to DragGameObject, so the focus must not move.
        // The use key is handled before the drag, so an object picked up in this frame can already
        // be steered in it.
        if (playGame && initDrag)
            ManagePlayerIteration();
        ManagePlayerInteraction();
        ToggleOptionUsingTab();
        DragGameObject();
    }

    protected override void OnDisable()
    {
        ResetSelection();
        Focus.NavigationEnabled = true;
    }

    protected override bool SkipsGameOption(SceneObject obj) => !CanBeTouched(obj);

    protected override bool SkipsCharacter(SceneObject obj) => !HasLiveCollider(obj);

    protected virtual void UpdateTag()
    {
        // Only the place in the list decides the tag, so the stop sign must come first; the
        // objects after it share the host's tag.
        foreach (var (index, obj) in staticGameObjects.Index())
            obj.Tag = index == 0 ? FocusTags.StopButton : FocusTags.Host;
        ProcessGameObjects(dragDropObjects, FocusTags.GameOptions);
    }

    protected void ProcessGameObjects(IEnumerable<SceneObject> objects, string tag)
    {
        foreach (var obj in objects)
        {
            obj.Tag = tag;
            spriteBorder.UpdateBorder(obj);
        }
    }

    /// <summary>Enter on the focused object.</summary>
    protected virtual void HandlePlayerInteraction(SceneObject focus)
    {
        // The lists are tried in turn, and an object in none of them loses the focus. A drag
        // object reacts only while StaticGameValues.CanClickGameOptions is true; otherwise the
        // press is ignored and the focus stays.
        if (GearButtonObj.Contains(focus))
            InteractWithSettingButton(focus);
        else if (staticGameObjects.Contains(focus))
            InteractWithStaticElement(focus);
        else if (!dragDropObjects.Contains(focus))
            ResetSelection();
        else if (StaticGameValues.CanClickGameOptions)
            InteractWithDDGameObject();
    }

    /// <summary>Picks the focused object up, or puts it down. It keeps the focus either way.</summary>
    protected virtual void InteractWithDDGameObject()
    {
        if (!initDrag)
            Pointer.LetGoByKey();
        else if (selectedGameObject is { } thing)
            Pointer.TakeByKey(thing);
    }

    protected virtual void DragGameObject()
    {
        if (
            initDrag
            || selectedGameObject is not { } held
            || !StaticGameValues.CanClickGameOptions
            || !KeyboardDrag.IsSteering
        )
            return;
        UpdateLastTouchTime();
        held.Position = Carry.Step(held.Position, dragSpeed);
    }

    protected void UpdateLastTouchTime()
    {
        if (gameInactivityController is null)
            return;
        // Key play is reported as the end of a touch, so that it counts as activity. Without a
        // controller neither this call nor the stamp is made.
        gameInactivityController.TouchEndMethod(default);
        StaticGameValues.StampTouch();
    }

    private static void ProcessGameObjectsCollider(IEnumerable<SceneObject> objects)
    {
        foreach (var obj in objects)
            obj.Get<Collider>()?.Enabled = false;
    }

    private void ManagePlayerIteration()
    {
        if (Keyboard.WentDown(Key.Up))
            MoveInGame(UpKeyPressFunCall);
        if (Keyboard.WentDown(Key.Down))
            MoveInGame(DownKeyPressFunCall);
        if (Keyboard.WentDown(Key.Left))
            MoveInGame(LeftKeyPressFunCall);
        if (Keyboard.WentDown(Key.Right))
            MoveInGame(RightKeyPressFunCall);
    }

    private void ManagePlayerInteraction()
    {
        if (!Keyboard.UseWentDown || selectedGameObject is not { } focus)
            return;
        UpdateLastTouchTime();
        HandlePlayerInteraction(focus);
    }

    private void ToggleOptionUsingTab()
    {
        if (Keyboard.SettingsWentDown)
            SwitchMode();
        // Find returns the first match in the order of Arrows, so Up and Left pressed in one frame
        // make a single move up. In the game, by contrast, each pressed arrow makes its own move.
        // Key.None stands for no match.
        if (!playGame && Array.Find(Arrows, Keyboard.WentDown) is not Key.None and var arrow)
            MoveInSettings(() => SettingsButtonTowards(arrow));
    }

    private void SwitchMode()
    {
        UpdateLastTouchTime();
        StopButtonActivityCheck();
        if (playGame)
            ToggleSettingPannel();
        else
            ToggleToGameObject();
    }

    private void MoveInGame(Func<SceneObject?> move)
    {
        // This has to run before the focus moves, because the check finds the waiting stop sign
        // through the current focus.
        StopButtonActivityCheck();
        MoveFocus(move);
    }

    private void MoveInSettings(Func<SceneObject?> move)
    {
        // Refreshed before each move, so that the move works with the caption switch as it stands
        // now; a missing switch counts as off.
        isCaptionToggleEnbaled = settings.switchToggle is { IsOn: true };
        MoveFocus(move);
    }

    private void MoveFocus(Func<SceneObject?> move)
    {
        UpdateLastTouchTime();
        Select(move());
        dragDropManager?.Active = true;
    }

    private void Select(SceneObject? obj)
    {
        HighlightAndUnHighlightOption(obj);
        // Margins are taken when an object gains the focus, so they are in place before it can be
        // picked up and steered.
        Carry.TakeMarginsFrom(obj);
    }

    private void ToggleSettingPannel()
    {
        // The mode changes and the old focus is cleared before the first settings button is
        // chosen, so nothing from the game stays focused or carried.
        playGame = false;
        settings.Open();
        ResetSelection();
        MoveInSettings(MoveToNextOptionForGearButtonObj);
    }

    private void ToggleToGameObject()
    {
        playGame = true;
        settings.Close();
        ResetSelection();
        Select(RightKeyPressFunCall());
    }

    private void InteractWithSettingButton(SceneObject button)
    {
        // The gear is found by its SettingsButton index, so the array's order must match that
        // enum. The other buttons are just tapped, while the gear opens or closes the panel.
        if (button != GearButtonObj[(int)SettingsButton.Gear])
        {
            button.TapByKey();
        }
        else if (playGame)
        {
            ToggleSettingPannel();
        }
        else
        {
            ToggleToGameObject();
            // The focus is read after the switch, so this acts on the game object that was just
            // selected, not on the gear.
            UnHighlightSelectedSprite(selectedGameObject);
        }
    }

    private void InteractWithStaticElement(SceneObject focus)
    {
        // A character gives up the focus once pressed. The stop sign keeps it, so that a second
        // press can reach it and StopButtonActivityCheck can still find it.
        if (focus.Get<StageCharacter>() is { } character)
        {
            character.Press();
            ResetSelection();
        }
        else if (FocusedStopSign is { } sign)
        {
            pressStopButton = true;
            sign.stopButton.Click();
        }
    }

    /// <summary>Leaving the stop sign by key takes back a stop that waits for its second press.</summary>
    private void StopButtonActivityCheck()
    {
        if (!pressStopButton || FocusedStopSign is not { } sign)
            return;
        pressStopButton = false;
        sign.StopStopButtonAnimation(shoulDisableObject: false);
    }
}
