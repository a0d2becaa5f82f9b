/*
 * Offers two styles the avatar does not own and saves the one chosen. OnStateEnter builds the
 * RewardShow and starts the clock; a tap, the clock or RandomRewardSelection leads to
 * OnRewardButtonClick, and from there through Take and Save to Leave. With fewer than two styles
 * left, ReportNoReward moves the child on instead. The three flags record whether a choice was
 * made, whether it was made for the child, and whether the clock made it; Leave reads the last two
 * to pick the next screen.
 */
using System.Net;
using Tembra.App.Avatars.Dressing;

namespace Tembra.App.Hub.Reward;

/// <summary>
/// After three games the child picks one of two new styles, which is saved and then shown in the dressing room.
/// </summary>
[ScreenOf(UIState.rewardScreenState)]
public sealed class RewardScreenState : BaseState
{
    private const int OnOffer = 2;
    private const double ChoosingTime = 30;
    private const double RefetchPause = 1;

    private readonly ChildService childService = new();
    private MasterAvatarStyle[] masterAvatarStyle_onClouds = [];
    private RewardShow? show;
    private bool isRewardAutoSelect;
    private bool isRewardSelect;
    private bool isTimeOut;

    private static Avatar? Avatar => dataController.play_child_avatar?.getSelectedAvatar();

    public override bool IsForChildren => true;

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        (controller.settingsButton.Active, controller.footerPanel.Visible) = (true, false);
        // Only logged: without an avatar the candidate list is empty, and the visit ends in
        // ReportNoReward.
        if (Avatar is null)
            Settings.DebugLog("avatar is null", Settings.DEBUG_ERROR);
        if (dataController.masterAvatarCollection is null)
            Settings.DebugLog("masterCollection is null", Settings.DEBUG_ERROR);
        var candidates = Avatar is { } avatar
            ? RewardStyles.NotOwnedBy(avatar, dataController.masterAvatarCollection)
            : [];
        AppLogs.Debug($"ShowRewardScreen || Total Rewards Left : {candidates.Count}");
        // A single remaining style also counts as none, because both clouds must carry a prize.
        if (candidates.Count < OnOffer)
        {
            AppLogs.Debug(
                $"UI COntroller|| ShowRewardScreen || No Rewards Available Redirect to TreeHouse Reward Count: {candidates.Count}"
            );
            StartRoutine(ReportNoReward);
            return;
        }
        // Shuffled before taking two, so the offer is random. The icons are built from the same
        // array in the same order, which lets the cloud's number serve as the index of the style.
        Chance.Shuffle(candidates);
        masterAvatarStyle_onClouds = [.. candidates.Take(OnOffer)];
        Sprite?[] icons =
        [
            .. masterAvatarStyle_onClouds.Select(style => DataSaver.loadImageSprite(style.avatar_style_icon)),
        ];
        show = SceneObject.Build(() => new RewardShow(icons, OnRewardButtonClick));
        After(ChoosingTime, OnInteractionTimeOut);
    }

    public override void OnStateExit()
    {
        show?.Stage.Destroy();
        overlayController.HideText();
        DressingRoomPass.Grant();
    }

    /// <summary>
    /// Chooses for the child, unless they have chosen: when time is up, or when an adult passes the gate.
    /// </summary>
    public void RandomRewardSelection()
    {
        if (isRewardSelect)
            return;
        // Must be set before the click is passed on, since Leave later tells by it that the child
        // did not choose.
        isRewardAutoSelect = true;
        OnRewardButtonClick(Chance.Range(0, OnOffer));
    }

    public void OnRewardButtonClick(int rewardButton)
    {
        // The first choice wins: a later tap, or the clock running out afterwards, ends here.
        if (isRewardSelect || show is null)
            return;
        isRewardSelect = true;
        show.Close();
        var reward = masterAvatarStyle_onClouds[rewardButton];
        // After a timeout the gift is shown first, and saving waits until that script has ended. A
        // tap or an adult's gate goes straight to saving.
        if (isTimeOut)
            show.Present(rewardButton, then: () => Take(reward));
        else
            Take(reward);
    }

    private void OnInteractionTimeOut()
    {
        // Set before the selection, because OnRewardButtonClick reads it. The clock still fires
        // after a child has chosen, and then this stays false.
        isTimeOut = !isRewardSelect;
        RandomRewardSelection();
    }

    private async Task ReportNoReward()
    {
        // Without the catalogue nobody knows what is left, and the prize stays due.
        if (dataController.masterAvatarCollection is not null)
            DuePrize.Settle(dataController.play_child_id_login);
        await childService.SendNoRewardEventSession(
            new()
            {
                child_user_id = dataController.play_child_id_login,
                event_date = CommonUtils.GetCurrentTimeInUTC().ToBackendText(),
            }
        );
        controller.GoToChildLoadingState();
    }

    private void Take(MasterAvatarStyle reward)
    {
        overlayController.ShowWaiting(OverlayController.Dimmed);
        // Avatar cannot have been null when the prizes were offered, as the candidates are drawn
        // from it.
        StartRoutine(() => Save(Avatar!, reward));
    }

    private async Task Save(Avatar savingAvatar, MasterAvatarStyle reward)
    {
        // Changes the avatar before it is handed over for sending, so the record sent already
        // holds the prize.
        RewardStyles.GiveTo(savingAvatar, reward);
        foreach (var detail in new[] { $"{reward.id}", reward.name, reward.avatar_style_icon })
            Settings.DebugLog(" Reward State || in Save Avatar reward :  " + detail);
        var saving = dataController.transactionControllerAvatar.AddAndSend(savingAvatar);

        // It waits on the disk by now, whatever the backend answers.
        DuePrize.Settle(dataController.play_child_id_login);
        var saved = await saving;
        Settings.DebugLog("Save Avatar setAvatarResponse:" + saved);
        DataController.RaiseAppEvent(
            AppEventType.sync_event,
            $"Child Avatar Reward   - send {(saved.success ? "Success" : "failure")}"
        );
        if (!saved.success)
            Settings.DebugLog("in OnSetAvatar Error: " + saved.getError(), Settings.DEBUG_ERROR);
        // A failed save is its own answer; after a good one the refetch decides. If that refetch
        // fails with status 500, a child who chose still goes to the dressing room, while an
        // automatic choice leads to the no-internet screen. Status 401 leads there in both cases.
        ApiResult answer = saved.success ? await Refetch() : saved;

        // A child who has chosen gets the visit to the dressing room in any case. But it would cover the login form.
        if (answer.success || (!isRewardAutoSelect && answer.statusCode != (int)HttpStatusCode.Unauthorized))
            Leave(reward);
        else
            controller.GoToNoInternetState(NoInternetState.UserType.Child);
    }

    private async Task<GetChildAvatarResponse> Refetch()
    {
        Settings.DebugLog("in OnSetAvatar Saved successfully ");
        await Delay(RefetchPause);
        var fetched = await SecondTry.Of(() => childService.GetAvatar(dataController.play_child_id_login));
        Settings.DebugLog(" RewardScreen || OnGetChildAvatarResponse Response:" + fetched);
        // Without data the avatar in memory stays as it is, with the prize already added by Save.
        if (fetched.HasData)
        {
            dataController.play_child_avatar = new ChildAvatar { avatar = fetched.Data };
            childService.SaveChildAvatarData(dataController.play_child_avatar, dataController.play_child_id_login);
        }
        return fetched;
    }

    private void Leave(MasterAvatarStyle reward)
    {
        // Three ways out: a child who chose sees the style in the dressing room; an automatic
        // choice without a timeout goes to the dashboard; a timeout goes to the splash screen for
        // a child with their own account, otherwise to class selection.
        if (!isRewardAutoSelect)
        {
            (DressingRoomStateNew.fromRewardState, DressingRoomStateNew.rewardId) = (true, reward.id);
            DressingRoomPass.Enter("reward", journey.activeZone);
        }
        else if (!isTimeOut)
            controller.GoToDashboardState();
        else if (PlayingChild.HasOwnAccount)
            controller.GoToSplashAnimationState();
        else
            controller.GoToClassSelection();
    }
}
