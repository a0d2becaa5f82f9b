/*
 * Turns key events into moves of the focus, and into picking up, carrying and putting down the
 * focused object. The handlers are attached to the InputManager while this manager is enabled.
 * Submit chooses by the tag of the focused object, and a draggable one is taken or released
 * through Pointer. Whether something is carried is read from Pointer.TakenByKey and not stored
 * here, so changes made there take effect at once. While it is carried, Move leaves the focus
 * alone and OnUpdate shifts the object each frame, within the limits kept in Carry.
 */
namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>
/// Keyboard play of tap and drag games: Enter also picks a thing up and puts it down, and the arrows carry it.
/// </summary>
public class KeyboardAccessibilityManagerGenericScript : GameKeyboardManager
{
    /// <summary>In units a second.</summary>
    public float dragSpeed = 4;

    /// <summary>Shown from the first arrow key until the next touch. It holds the hints.</summary>
    public SceneObject? touchAreaPannel;

    /// <summary>
    /// Null until OnCreate, which throws if the scene has none, so OnEnable and OnDisable use it
    /// unchecked.
    /// </summary>
    protected InputManager inputManager = null!;

    /// <summary>
    /// Its bounds come from SetResolutionToScreenBoundParameters and its margins from
    /// UpdateElementValues. Until the latter is called the margins are zero, and the object's
    /// position may reach the very edge of the view.
    /// </summary>
    public KeyboardDrag Carry { get; } = new();

    /// <summary>The focused object is being carried.</summary>
    public bool initDrag => Pointer.TakenByKey is not null;

    /// <summary>
    /// Asked on each frame of carrying. Picking up and putting down check StaticGameValues directly
    /// in SubmitDragOption, so an override here does not change them.
    /// </summary>
    protected virtual bool CanCarry => StaticGameValues.CanClickGameOptions;

    public override void LeftKey()
    {
        Log.Info("Verify Touch");
        base.LeftKey();
    }

    public override void OnMouseTouchDelegate()
    {
        DeactivateAccessibility();
        base.OnMouseTouchDelegate();
    }

    /// <summary>Picks the focused object up, or puts it down.</summary>
    public virtual void InteractWithDDGameObject()
    {
        if (initDrag)
        {
            // The release comes before the reset, because the reset takes the object back from the
            // keys and would leave nothing to let go.
            PutDown(tempHighlightedObject);
            ResetTempHighlightedObject();
        }
        else
        {
            PickUp(tempHighlightedObject);
        }
    }

    /// <summary>
    /// Nothing is carried without the focus, or the arrows would stay dead after a challenge that timed out.
    /// </summary>
    public override void ResetTempHighlightedObject()
    {
        base.ResetTempHighlightedObject();
        Pointer.TakeBackFromKeys();
    }

    /// <summary>Carries the focused object one frame further.</summary>
    public virtual void ToCheckObjectDrag()
    {
        // When carrying is not allowed the object stays held but stands still. The touch times
        // below are stamped just on frames in which an arrow steers, so holding an object idly
        // does not count as activity.
        if (!initDrag || !tempHighlightedObject.IsAlive() || !CanCarry || !KeyboardDrag.IsSteering)
            return;
        UpdateLastTouchTime();
        StaticGameValues.StampTouch();
        // Step scales the way by frame time and then clamps it. At speed 4, a frame of 0.02
        // seconds with Horizontal at 1 moves the object 0.08 units to the right.
        CarryTo(tempHighlightedObject, Carry.Step(tempHighlightedObject.Position, dragSpeed));
    }

    /// <summary>True while <em>nothing</em> is carried.</summary>
    public virtual bool InItDragTrueCondition()
    {
        // Asking also carries the object a step, so a call in the same frame as OnUpdate moves it
        // twice.
        ToCheckObjectDrag();
        return !initDrag;
    }

    /// <summary>
    /// The margins are the object's Scale. Without a living focused object the earlier margins
    /// stay.
    /// </summary>
    public virtual void UpdateElementValues() => Carry.TakeMarginsFrom(tempHighlightedObject);

    /// <summary>
    /// Copies the view's corners once; after a change of the camera's view it has to be called
    /// again.
    /// </summary>
    public virtual void SetResolutionToScreenBoundParameters() => Carry.FitToView();

    public virtual void InitializeVariable()
    {
        Pointer.TakeBackFromKeys();
        touchAreaPannel?.Active = false;
    }

    public virtual void ActivateAccessibility() => touchAreaPannel?.Active = true;

    public virtual void DeactivateAccessibility() => touchAreaPannel?.Active = false;

    protected override void OnCreate()
    {
        base.OnCreate();
        inputManager =
            World.Find<InputManager>() ?? throw new InvalidOperationException($"{this} needs an InputManager.");
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // Each handler added here is removed in OnDisable. One left out there would still fire
        // while the manager is disabled, and twice after it is enabled again.
        inputManager.OnLeftKeyPress += LeftKey;
        inputManager.OnRightKeyPress += RightKey;
        inputManager.OnUpKeyPress += UpKey;
        inputManager.OnDownKeyPress += DownKey;
        inputManager.OnEnterKeyPress += EnterKeyPressFunCall;
        inputManager.OnControlKeyPress += ControlKeyPressFunCall;
        inputManager.OnMouseTouch += OnMouseTouchDelegate;
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Must precede any carrying: with bounds and margins still zero, Step would clamp every
        // position to (0, 0).
        SetResolutionToScreenBoundParameters();
        InitializeVariable();
    }

    protected override void OnUpdate()
    {
        if (initDrag)
            ToCheckObjectDrag();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        inputManager.OnLeftKeyPress -= LeftKey;
        inputManager.OnRightKeyPress -= RightKey;
        inputManager.OnUpKeyPress -= UpKey;
        inputManager.OnDownKeyPress -= DownKey;
        inputManager.OnEnterKeyPress -= EnterKeyPressFunCall;
        inputManager.OnControlKeyPress -= ControlKeyPressFunCall;
        inputManager.OnMouseTouch -= OnMouseTouchDelegate;
    }

    protected override bool IsOption(SceneObject obj) =>
        obj.Tag
            is FocusTags.GameOptionsOS
                or FocusTags.GameOptionsDD
                or FocusTags.ExtraOptionsOS
                or FocusTags.ExtraOptionsDD;

    protected override void Move(Func<SceneObject?> inGame, Func<SceneObject?> inSettings)
    {
        // The hints appear even when the arrows are steering a carried object, in which case the
        // focus must stay on it.
        ActivateAccessibility();
        if (!initDrag)
            base.Move(inGame, inSettings);
    }

    protected override void Submit(SceneObject focus)
    {
        if (focus.Tag == FocusTags.GameOptionsDD)
            SubmitDragOption();
        else if (focus.Tag == FocusTags.ExtraOptionsDD)
            SubmitExtraDragOption(focus);
        else if (focus.Tag == FocusTags.Anonymous)
            ResetTempHighlightedObject();
        else
            base.Submit(focus);
    }

    private void SubmitDragOption()
    {
        // The attempt counts as a touch even while the options are locked. The lock holds back
        // putting down as well as picking up.
        UpdateLastTouchTime();
        if (StaticGameValues.CanClickGameOptions)
            InteractWithDDGameObject();
    }

    protected virtual void SubmitExtraDragOption(SceneObject extra) => Use(extra, SubmitExtraOption);

    protected virtual void PickUp(SceneObject? obj)
    {
        // A missing or destroyed object leaves the pointer empty, so initDrag stays false and the
        // arrows go on moving the focus.
        if (obj.IsAlive())
            Pointer.TakeByKey(obj);
    }

    /// <summary>
    /// Releases whatever the pointer holds; the argument serves overrides that need to know the
    /// object.
    /// </summary>
    protected virtual void PutDown(SceneObject? obj) => Pointer.LetGoByKey();

    protected virtual void CarryTo(SceneObject obj, Vector2 position) => obj.Position = position;
}
