/*
 * Runs a visit from loading to leaving. OnStart starts InitialiseScene, which settles the mode and
 * stocks the tiles before OnStateEnter greets the visitor and opens the input. A second accepted
 * press of the done button, or the last tick of the clock, leads to Finish, which stops all else
 * and starts the closing routine. Only a child's visit has a clock and a save; an unlocked visit
 * starts from the default look and saves nothing.
 */
using Tembra.App.Core.Widgets;
using Tembra.Art.Children;
using Tembra.Art.Things;
using Tembra.Engine.UI;

namespace Tembra.App.Avatars.Dressing;

/// <summary>
/// One visit to the dressing room: a minute to try things on, two presses of the done button, a show, and the save.
/// </summary>
[ScreenOf(UIState.dressingRoomState)]
public sealed class DressingRoomStateNew : BaseState
{
    public const int NoReward = -1;

    // Ticks of the visit clock, a second apart.
    private const int ReminderTick = 39;
    private const int CountdownTick = 54;
    private const int LastTick = 59;

    /// <summary>Set, with <see cref="rewardId"/>, by the reward screen: the style to open the room on.</summary>
    public static bool fromRewardState;
    /// <summary>
    /// Static, so it outlasts the scene. It moves the reward to the front of its tiles while
    /// stocking, and is reset only when the visit finishes.
    /// </summary>
    public static int rewardId = NoReward;

    public required DressingRoomController dressingRoomController;
    public required DressingRoomKeyboardManager keyboard;
    public required AvatarVoice voice;
    public required SceneObject avatarCaptureObj;

    private readonly HastyPresses donePresses = new();
    private int localTimer;
    private int CheckMarkButtonClickCount;
    private bool isFinishing;

    public DressingRoomMode dressingRoomMode { get; private set; }

    /// <summary>
    /// Without a data controller this is an empty catalogue, so the room opens with no tiles.
    /// </summary>
    private static MasterAvatarCollection Catalogue => dataController?.masterAvatarCollection ?? new();

    private DressingRoomUI Buttons => dressingRoomController.uiElements;

    private DressingRoomStage Stage => dressingRoomController.stage;

    /// <summary>
    /// Valid only once InitilizeAvatar has copied the mode from the router.
    /// </summary>
    private bool IsChildsVisit => dressingRoomMode == DressingRoomMode.NORMAL;

    public override bool IsForChildren => true;

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        voice.Language = AvatarVoice.LanguageOf(IsChildsVisit ? dataController?.getLoginChild() : null);
        uiController?.SetCurrentChildLanguage(voice.Language);
        uiController?.settingsButton.Active = true;
        voice.PlaySoundAndRenderCaption(AvatarLines.Welcome);

        // A reward that is not in the catalogue is passed over. The flag is cleared either way, so
        // a later visit does not highlight it again.
        if (fromRewardState && Catalogue.getMasterAvatarStyle(rewardId) is { } reward)
            dressingRoomController.HighlightRewardItem(reward);
        fromRewardState = false;

        Buttons.doneButton.Clicked = ActionOnDoneButton;
        Buttons.rotateButton.Clicked = ActionOnRotateButton;
        SetUserInput(true);
        if (IsChildsVisit)
            Every(1, Timer, firstAfter: 0.1);
    }

    protected override void OnStart() => StartRoutine(InitialiseScene);

    /// <summary>
    /// Read from the stage each frame, so the picture is also right when the done button or the
    /// finish turns the avatar back.
    /// </summary>
    protected override void OnUpdate() =>
        Buttons.rotateButton.Picture.Sprite = Stage.ShowsSide ? DressingRoomArt.TurnBack : DressingRoomArt.Turn;

    private static void HideRouterButtons()
    {
        if (uiController.IsAlive())
            (uiController.backButton.Visible, uiController.settingsButton.Active) = (false, false);
    }

    private async Task InitialiseScene()
    {
        // Input stays off until OnStateEnter turns it on, so nobody can press done before the
        // tiles are stocked.
        SetUserInput(false);
        await Delay(0.01);
        overlayController?.HideText();
        InitilizeAvatar();
        await Delay(0.2);
        // With no router there is no state manager to enter the state through, so the scene enters
        // it itself.
        if (uiController is null)
            OnStateEnter();
        else
            uiController.stateManager.SetUIState(UIState.dressingRoomState, this);
    }

    private void InitilizeAvatar()
    {
        // A scene without a router counts as unlocked, and so needs no logged-in child.
        dressingRoomMode = uiController?.dressingRoomMode ?? DressingRoomMode.UNLOCKED;
        // This is the very object the stage's avatars are created from, so the default look is
        // copied into it and the object is not replaced.
        var look = AvatarDataObject.AvatarData2;
        if (IsChildsVisit)
            DressingActivity.Begin();
        else
            look.CopyFrom(AvatarDataObject.Default());

        // May be null. No style then counts as won, and the child is offered only those visible by
        // default.
        var loggedInChildAvatar = dataController?.play_child_avatar?.avatar.FirstOrDefault();
        dressingRoomController.Stock(
            new DressingChoices(Catalogue, look),
            category =>
                IsChildsVisit
                    ? SpriteListID.PopulateDressingRoom(Catalogue.Styles(category), loggedInChildAvatar, rewardId)
                    : SpriteListID.PopulateDressingRoom_UnlockedMode(Catalogue.Styles(category), rewardId)
        );
    }

    /// <summary>
    /// Covers the keyboard and the done and rotate buttons; the category bar is not affected.
    /// </summary>
    private void SetUserInput(bool on)
    {
        keyboard.Enabled = on;
        Buttons.SetButtonsActiveState(on);
    }

    private void Timer()
    {
        // Counts from 0, and the first call comes after 0.1 s, so tick 39 falls at about 39.1 s
        // and the last, 59, at about 59.1 s.
        switch (localTimer++)
        {
            case ReminderTick:
                voice.PlaySoundAndRenderCaption(AvatarLines.TimeReminder);
                break;
            case CountdownTick:
                voice.PlaySoundAndRenderCaption(AvatarLines.Countdown);
                break;
            case LastTick:
                DressingActivity.Close(Constants.DRESSINGROOM_INACTIVITY);
                Finish();
                break;
        }
    }

    private void ActionOnRotateButton()
    {
        dressingRoomController.audios.PlayWhooshSound();
        Stage.ShowsSide = !Stage.ShowsSide;
    }

    private void ActionOnDoneButton()
    {
        // A press that donePresses turns down changes nothing, so a hasty double press does not
        // count as the second one.
        if (isFinishing || !donePresses.Count())
            return;
        Stage.ShowsSide = false;
        dressingRoomController.audios.PlayClickSound();
        dressingRoomController.DeacticateAllPanels();
        if (++CheckMarkButtonClickCount == 1)
            StartRoutine(DialogeAndPhotos);
        else
            Finish();
    }

    private async Task DialogeAndPhotos()
    {
        Buttons.doneButton.Picture.Sprite = Controls.GreenButton;
        voice.Lips.IsHandGestureRequired = false;
        Stage.Front.Animator.SetTrigger(ChildMoves.Idle);
        await Delay(0.3);
        voice.PlaySoundAndRenderCaption(AvatarLines.Exit);
        await PlayGreenCheckAnim();
    }

    private async Task PlayGreenCheckAnim()
    {
        var check = Buttons.doneButton.Picture;
        // Pulses until Finish stops the routines, so nothing placed after the call to this method
        // would run.
        while (true)
        {
            await check.Owner.ScaleTo(1.15f, 0.45);
            await check.Owner.ScaleTo(1, 0.45);
        }
    }

    /// <summary>
    /// The order matters: the clock and the running routines are stopped before the closing routine
    /// starts, or it would be stopped with them. The flag makes further presses of done do nothing.
    /// </summary>
    private void Finish()
    {
        isFinishing = true;
        CancelCalls();
        StopAllRoutines();
        StartRoutine(FinalActionOnDoneButton);
    }

    private async Task FinalActionOnDoneButton()
    {
        DeactivateDressingRoom();
        avatarCaptureObj.Active = IsChildsVisit;

        // The child may close the window while the look is still being shown off.
        var saving = IsChildsVisit
            ? AvatarSaving.Save(AvatarDataObject.AvatarData2, dataController.play_child_id_login)
            : null;
        await Delay(0.2);
        await Stage.PlayFinishingShow(dressingRoomController.audios);

        DressingActivity.Close(Constants.DRESSINGROOM_SUBMIT);
        // Null here means an unlocked visit, which had nothing to save. For a child, a null result
        // of the save leads to the no-internet screen.
        if (saving is null)
            uiController?.GoToExploreTembraState(
                dataController?.user?.role == "Admin" ? ExploreState.admin : ExploreState.parentTeacher
            );
        else if (await saving is not null)
            controller.GoToChildLoadingState();
        else
            controller.GoToNoInternetState(NoInternetState.UserType.Child);
    }

    /// <summary>At once, so that the look cannot change between its picture and its saving.</summary>
    private void DeactivateDressingRoom()
    {
        rewardId = NoReward;
        SetUserInput(false);
        Focus.Select(null);
        HideRouterButtons();
        dressingRoomController.DeavtivateAllPanelsAndButtons();
        // The finishing show starts on the front view, and the clock may have run out while the
        // side was showing.
        Stage.ShowsSide = false;
        voice.Lips.IsHandGestureRequired = false;
        voice.StopAvatarDialogue();
    }
}
