/*
 * Run fetches the settings first, because they supply the addresses that the later steps use. It
 * then starts the side fetches and awaits the games while those are under way. Start-up ends in
 * LoadCPScene by one of two ways: GiveUp, or the callback handed to StartCacheCopy. The steps pass
 * their results through the store and the static Constants, not through return values, so their
 * order matters.
 */
namespace Tembra.App.Core.Session;

/// <summary>
/// The second half of start-up: the backend's settings, the stored sign-in, the catalogues and the content, and then
/// the control panel. A refresh stops after the catalogues, and changes nothing when it fails: a child may be playing
/// by then.
/// </summary>
internal sealed class MasterDataChain(DataController store)
{
    private readonly MasterDataService service = store.masterDataController;
    private readonly Catalogues catalogues = new(store);

    public async Task Run(bool isStartUp)
    {
        // Remembered because FetchSettings may overwrite these addresses and still report failure.
        // A failed refresh puts them back; SetBaseUrl_dynamic needs no undoing, as it is called
        // only on success.
        var addresses = (
            Constants.BASE_URL,
            Constants.addressable_remote_path_prod,
            Constants.addressable_remote_path_stg
        );
        if (!await FetchSettings())
        {
            if (isStartUp)
                GiveUp();
            else
                (Constants.BASE_URL, Constants.addressable_remote_path_prod, Constants.addressable_remote_path_stg) =
                    addresses;
            return;
        }

        // Started before the games are awaited, so that they run alongside. A refresh fetches
        // avatars and milestones too, but does not sign in.
        StartSideFetches(isStartUp);
        var games = await service.FetchGame();
        if (!isStartUp)
        {
            // A refresh replaces the games but neither lists scenes for download nor loads the
            // control panel.
            catalogues.OnFetchGameResult_Dashboard(games);
            return;
        }

        // The handler stores the games before it lists their scenes. If the listing throws, the
        // store still has a catalogue, the null check below passes and start-up goes on.
        try
        {
            catalogues.OnFetchGameResult(games);
        }
        catch (Exception error)
        {
            Settings.DebugLog(" Download Game Bundles OnFetchGameResult failed ");
            Settings.LogException("in Download Game Bundles OnFetchGameResult EX:", error, Settings.DEBUG_INFO2);
        }

        // Without a catalogue, fresh or saved, no game could be chosen and no result recorded.
        if (store.masterGameCollection is null)
            GiveUp();
        else
            FetchablesManager.Instance.StartCacheCopy(store.LoadCPScene);
    }

    /// <summary>Every later request now fails at once, which leads to the no-internet screen.</summary>
    private void GiveUp()
    {
        // The inner assignment runs first and its value is passed on, so both addresses change
        // together.
        Constants.SetBaseUrl_dynamic(Constants.BASE_URL = "");
        store.LoadCPScene();
    }

    /// <summary>Start-up does not wait for these.</summary>
    private void StartSideFetches(bool isStartUp)
    {
        if (isStartUp)
            store.StartRoutine(SignInSilently);
        Take(service.FetchMasterAvatar, catalogues.OnMasterAvatarResult, "DataController:OnMasterAvatarResult ex: ");
        Take(
            service.FetchMasterMileStones,
            catalogues.OnFetchMasterMilestones,
            "DataController:OnMasterMilestonesResult ex: "
        );
    }

    /// <summary>
    /// The fetch is awaited outside the try, so the prefix marks only faults in handling the
    /// answer; those of the fetch itself pass to StartRoutine.
    /// </summary>
    private void Take<TReply>(Func<Task<TReply>> fetch, Action<TReply> keep, string faultPrefix) =>
        store.StartRoutine(async () =>
        {
            var answer = await fetch();
            try
            {
                keep(answer);
            }
            catch (Exception error)
            {
                Settings.LogException(faultPrefix, error);
            }
        });

    /// <returns>Whether the settings name both the backend and the content.</returns>
    private async Task<bool> FetchSettings()
    {
        var answer = await service.FetchMasterSettings();
        Settings.LogAnswer("in FetchMasterData || FetchMasterSettings:", answer);
        // Returns before any address or stored setting has been touched.
        if (!answer.HasData)
            return false;

        // A fault here is only logged, since the settings below are applied from the answer and
        // not from the saved copy. If the save throws, both message steps are skipped.
        try
        {
            service.SaveMasterSettingData(answer.Data);
            store.UpdateConfigurableScreensToShowList(answer.Data.masterMessageSettings);
            store.CheckConfigurableScreensRecordData(answer.Data.masterMessageSettings);
        }
        catch (Exception error)
        {
            Settings.LogException(
                "in FetchMasterData || SaveMasterSettingData EXception = ",
                error,
                Settings.DEBUG_INFO2
            );
        }

        new MasterOverrides(answer.Data).Apply();
        // Checked after Apply, so it judges the addresses as they now stand. An empty staging
        // address does not count as failure.
        if (Constants.BASE_URL == "" || Constants.addressable_remote_path_prod == "")
            return false;

        Constants.SetBaseUrl_dynamic(Constants.BASE_URL);
        return true;
    }

    private async Task SignInSilently()
    {
        if (StoredSignIn.Exists)
        {
            // Read before the await, so the token that is resumed is the one stored when the
            // request began, even if the stored sign-in changes meanwhile.
            var token = StoredSignIn.Token;
            OnFetchTeacherResponse(await new TeacherService().FetchTeacher(StoredSignIn.TeacherId), token);
        }
    }

    private void OnFetchTeacherResponse(TeacherResponse answer, string token)
    {
        Settings.LogAnswer("In TeacherController OnTeacherResponse:", answer);

        // The payload or its user may be missing; the event is raised all the same, with nothing
        // in place of the id.
        var teacher = answer.payload?.user;
        var outcome = answer.success ? "success" : "failure";
        DataController.RaiseAppEvent(AppEventType.sync_event, $"Teacher {teacher?.id} data - fetch {outcome}");
        // A successful answer is not enough: a missing teacher or an id of 0 also ends here,
        // before Resume is called.
        if (!answer.success || teacher is not { id: not 0 })
            return;

        StoredSignIn.Resume(teacher, token);
        try
        {
            // Comes after Resume, so the queues are flushed once the teacher has been taken up. A
            // failure is logged and does not undo the sign-in.
            store.FlushUploadQueues();
        }
        catch (Exception error)
        {
            Settings.LogException(
                "Flusing of transaction data failed  fromm data controller: ",
                error,
                Settings.DEBUG_WARNING
            );
        }
    }
}
