using Tembra.Engine.UI;

namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>
/// What the keys mean in any game: the arrows move the focus, Enter uses what has it, and Control goes to the settings
/// and back. A subclass says where the keys come from.
/// </summary>
public abstract class GameKeyboardManager : IterationScript
{
    /// <summary>With fewer graphs than this, one of them serves every challenge.</summary>
    public const int GraphsOfOwnPerChallenge = 4;

    /// <summary>The graph that then does.</summary>
    public const int SharedGraph = 1;

    public SpriteBorder spriteBorder = new();

    /// <summary>Enter works an extra option's own input component, which otherwise it leaves alone.</summary>
    public bool isAnyColliderObjHasDiffScript;

    /// <summary>The stop sign was pressed by key and waits for the second press.</summary>
    public bool isStopButtonPressedOnce;

    /// <summary>The keys belong to the settings panel.</summary>
    public bool _isCanvasActive;

    /// <summary>The settings panel was opened by key.</summary>
    public bool _isGearButtonclicked;

    /// <summary>The game is over, and the keys no longer act on it.</summary>
    public bool isStarProgressionStart;

    // Found in the scene on creation. A hub has no game, and so lacks some of them.
    protected ChallengeController? game_ChallengeController;
    protected GameController? _uniGameControllerInstanceTwo;
    protected StopButtonController? stopButtonController;
    protected GameInactivityController? _gameInactivityControllerInstance;
    protected SettingsPanel settings = null!;

    public virtual void LeftKey() => Move(LeftKeyPressFunCall, () => SettingsButtonTowards(Key.Left));

    public virtual void UpKey() => Move(UpKeyPressFunCall, () => SettingsButtonTowards(Key.Up));

    public virtual void DownKey() => Move(DownKeyPressFunCall, () => SettingsButtonTowards(Key.Down));

    public virtual void RightKey()
    {
        // Leaving the settings goes through this key, so it closes the panel even once the game is over.
        if (isStarProgressionStart && !_isCanvasActive)
            ResetSettingsAndStopPanel();
        Move(RightKeyPressFunCall, () => SettingsButtonTowards(Key.Right));
    }

    public virtual void EnterKeyPressFunCall()
    {
        if (!isStarProgressionStart)
            SubmitOptionHighlighted();
    }

    public virtual void ControlKeyPressFunCall() => SwitchBetweenOptCanvas();

    public virtual void SubmitOptionHighlighted()
    {
        if (!tempHighlightedObject.IsAlive())
            return;
        StaticGameValues.StampTouch();
        if (_activeObjArray == activeArray.Canvas_Array)
            SubmitSettingsButton();
        else
            Submit(tempHighlightedObject);
    }

    public virtual void SwitchBetweenOptCanvas()
    {
        if (_isCanvasActive)
        {
            ReturnToGame();
            return;
        }
        if (!settings.IsOffered)
            return;

        _isCanvasActive = true;
        LetGo();
        ResetSettingsAndStopPanel();
        HighlightAndUnHighlightOption(MoveToNextOptionForGearButtonObj());
        ResetValues();
        SubmitOptionHighlighted();
    }

    /// <summary>
    /// A press of the mouse or a finger ends keyboard play. It may be meant for the open settings, which stay.
    /// </summary>
    public virtual void OnMouseTouchDelegate()
    {
        LetGo();
        _isCanvasActive = false;
        ResetValues();
        _activeObjArray = activeArray.Option_Array;
    }

    /// <summary>Takes up the graph of the challenge that is about to start.</summary>
    public virtual void OptionsUpdated()
    {
        isIntrofinished = true;
        Log.Info($"Log ::  Canvas Acctive{_isCanvasActive}");
        if (!_isCanvasActive && (!tempHighlightedObject.IsAlive() || IsOption(tempHighlightedObject)))
            ResetTempHighlightedObject();
        tempchallengeID = Math.Min(GraphOfChallenge(), currentChallenge.Count - 1);
        UpdateBorders();
    }

    public virtual void EndChallenegeCompleted()
    {
        isEndChallengeCompleted = true;
        if (tempHighlightedObject.IsAlive() && IsCharacter(tempHighlightedObject))
            ResetTempHighlightedObject();
        tempchallengeID = currentChallenge.Count - 1;
    }

    public virtual void OnEndGameAniFinished()
    {
        isStarProgressionStart = true;
        UnHighlightSelectedSprite(tempHighlightedObject);
        tempHighlightedObject = null;
    }

    public virtual void ResetValues() => _isGearButtonclicked = isStopButtonPressedOnce = false;

    /// <summary>Fits a hidden frame to every option of the graph in use.</summary>
    public virtual void UpdateBorders()
    {
        foreach (var option in Graph.Objects.Where(IsOption))
            UpdateBorderOf(option);
    }

    /// <summary>Lets another object stand in the graph in use where this one stood.</summary>
    public virtual void ReplaceInList(SceneObject toReplace, SceneObject replacement)
    {
        Graph.ReplaceGameObject(toReplace, replacement);
        UpdateBorderOf(replacement);
        if (tempHighlightedObject == toReplace)
            ResetTempHighlightedObject();
    }

    /// <summary>Closes the settings panel, and takes back a stop that waits for its second press.</summary>
    public void ResetSettingsAndStopPanel()
    {
        if (settings.IsShown)
            CloseSettings();
        if (stopButtonController is { stopButton_Outside.IsActive: true })
            CancelStop();

        // A stop that has lapsed by itself must not swallow the next Enter on the host.
        isStopButtonPressedOnce = false;
    }

    public virtual void HostCharacterSelect()
    {
        if (isStopButtonPressedOnce)
            CancelStop();
        else if (_isGearButtonclicked)
            CloseSettings();
        else
            World.Find<IGameCourse>()?.PlayHostPrompt();
    }

    public void StopButtonSelect()
    {
        if (_isGearButtonclicked)
        {
            CloseSettings();
            return;
        }
        stopButtonController?.stopButton.Click();
        isStopButtonPressedOnce = stopButtonController is { stopButton_Outside.IsActive: true };
    }

    /// <summary>Presses the focused settings button.</summary>
    public void CanvasHandlerFun()
    {
        if (!_isGearButtonclicked || tempIndex == (int)SettingsButton.Gear)
            GearButtonSelect();
        else
            GearButtonObj.ElementAtOrDefault(tempIndex).TapByKey();
    }

    public void GearButtonSelect()
    {
        if (isStopButtonPressedOnce)
            CancelStop();
        else if (_isGearButtonclicked)
            ReturnToGame();
        else
            OpenSettings();
    }

    public void ToggleEventCall(bool captionsOn) => isCaptionToggleEnbaled = captionsOn;

    public void UpdateLastTouchTime() => _gameInactivityControllerInstance?.TouchEndMethod(default);

    protected override void OnCreate()
    {
        base.OnCreate();
        game_ChallengeController = World.Find<ChallengeController>();
        _uniGameControllerInstanceTwo = World.Find<GameController>();
        stopButtonController = World.Find<StopButtonController>();
        _gameInactivityControllerInstance = World.Find<GameInactivityController>();
        settings = new SettingsPanel();
        GearButtonObj = settings.FrameButtons(spriteBorder);
    }

    protected override void OnEnable()
    {
        Focus.NavigationEnabled = false;
        if (settings.switchToggle is { } captions)
        {
            isCaptionToggleEnbaled = captions.IsOn;
            captions.onClickCaptionToggle += ToggleEventCall;
        }
        GameController.OnEndAnimStart += EndChallenegeCompleted;
        GameController.OnEndAniFinished += EndGame;
    }

    protected override void OnStart()
    {
        UpdateBorders();

        // Only now, so that the challenge has dressed its options before they are framed.
        GameController.OnUpdateChallengeData += OptionsUpdated;
    }

    protected override void OnDisable()
    {
        Focus.NavigationEnabled = true;
        ResetTempHighlightedObject();
        settings.switchToggle?.onClickCaptionToggle -= ToggleEventCall;
        GameController.OnEndAnimStart -= EndChallenegeCompleted;
        GameController.OnEndAniFinished -= EndGame;
    }

    protected override void OnDestroy() => GameController.OnUpdateChallengeData -= OptionsUpdated;

    /// <summary>An option gets a frame at each challenge, and loses the focus when the challenge ends.</summary>
    protected abstract bool IsOption(SceneObject obj);

    protected virtual bool IsCharacter(SceneObject obj) => obj.Tag is FocusTags.Host or FocusTags.Avatar;

    protected int GraphOfChallenge() =>
        currentChallenge.Count >= GraphsOfOwnPerChallenge
            ? _uniGameControllerInstanceTwo?.currentChallengeId ?? 0
            : SharedGraph;

    /// <summary>One arrow key, with its move in the game and its move among the settings buttons.</summary>
    protected virtual void Move(Func<SceneObject?> inGame, Func<SceneObject?> inSettings)
    {
        if (_isCanvasActive && _isGearButtonclicked)
        {
            HighlightAndUnHighlightOption(inSettings());
        }
        else if (!_isCanvasActive && !isStarProgressionStart)
        {
            ResetSettingsAndStopPanel();
            HighlightAndUnHighlightOption(inGame());
        }
    }

    /// <summary>Enter on an object of the graph.</summary>
    protected virtual void Submit(SceneObject focus)
    {
        if (focus.Tag == FocusTags.StopButton)
            StopButtonSelect();
        else if (IsCharacter(focus))
            Use(focus, _ => HostCharacterSelect());
        else if (focus.Tag == FocusTags.GameOptionsOS)
            Use(focus, SubmitGameOption);
        else if (focus.Tag == FocusTags.ExtraOptionsOS)
            Use(focus, SubmitExtraOption);
    }

    /// <summary>Does something with the focused object, after which nothing has the focus.</summary>
    protected void Use(SceneObject focus, Action<SceneObject> action)
    {
        UnHighlightSelectedSprite(focus);
        action(focus);
        ResetTempHighlightedObject();
    }

    protected void SubmitGameOption(SceneObject option)
    {
        if (HasLiveCollider(option))
            option.TapByKey();
    }

    protected void SubmitExtraOption(SceneObject extra)
    {
        if (isAnyColliderObjHasDiffScript && !FunctionForIteration(extra))
            UseExtraOption(extra);
    }

    protected virtual void UseExtraOption(SceneObject extra) => extra.TapByKey();

    /// <summary>Gives up the focus, and whatever it holds.</summary>
    protected virtual void LetGo() => ResetTempHighlightedObject();

    protected virtual void UpdateBorderOf(SceneObject option)
    {
        spriteBorder.UpdateBorder(option);
        option.Get<FocusFrame>()?.Enabled = false;
    }

    private void SubmitSettingsButton()
    {
        try
        {
            CanvasHandlerFun();
        }
        catch (Exception exception)
        {
            Log.Error($"Error Caught at CC{exception}");
        }
    }

    private void OpenSettings()
    {
        (_isGearButtonclicked, tempIndex) = (true, (int)SettingsButton.Gear);
        settings.Open();
    }

    private void CloseSettings()
    {
        _isGearButtonclicked = false;
        settings.Close();
    }

    private void CancelStop()
    {
        isStopButtonPressedOnce = false;
        stopButtonController?.StopStopButtonAnimation(shoulDisableObject: false);
    }

    private void ReturnToGame()
    {
        _isCanvasActive = false;
        ResetTempHighlightedObject();
        RightKey();
        ResetValues();
    }

    private void EndGame()
    {
        OnEndGameAniFinished();
        settings.switchToggle?.OnEndGameAniFinished();
    }
}
