/*
 * Builds the requests made for a playing child and keeps that child's avatars in a local cache.
 * Calls for next games, sessions, transitions and world zones go through WithRequestId, which logs
 * the body and puts a fresh id in the shared headers before the request is sent. The others build
 * their request directly. Network methods return failures as replies, while the two avatar cache
 * methods work only on local files.
 */
using Tembra.Engine.Net;
using static Tembra.App.Core.Settings;

namespace Tembra.App.Services;

/// <summary>What is asked of the backend, and told to it, on behalf of the child who is playing.</summary>
public sealed class ChildService
{
    private const string Then = "in Then";
    /// <summary>
    /// SendSession and SaveTransitionInfo share this prefix, so only the entry line logged before
    /// it tells which of them could not be built.
    /// </summary>
    private const string SessionFault = "ChildController:SendSession ex: ";

    /// <summary>
    /// Progress is optional; with null, ApiRequest attaches no callback.
    /// </summary>
    public Task<ChildNextGamesResponse> GetChildNextGames(
        ChildNextGamesRequest request,
        Action<float>? onProgress = null
    ) =>
        WithRequestId("in SendChildLogin", Constants.CHILD_LOGIN, request)
            .Reporting(onProgress)
            .Then("in SendChildLogin Then")
            .Send<ChildNextGamesResponse>("ChildService: SendChildLogin ex: ");

    /// <summary>Sends a played game; the answer carries the next ones.</summary>
    public Task<TembraSessionResponse> SendSession(TembraSession session) =>
        WithRequestId("in Send Game Session", Constants.ADD_GAME_SESSION, session)
            .Then(Then)
            .Send<TembraSessionResponse>(SessionFault);

    public Task<TransitionInfoResponse> SaveTransitionInfo(TransitionInfo transition) =>
        WithRequestId("in Save Transition Info", Constants.TRANSITION_INFO_URL, transition)
            .Then(Then)
            .Send<TransitionInfoResponse>(SessionFault);

    /// <summary>
    /// A request that cannot be built is answered with the message given here in place of
    /// ApiRequest's default one.
    /// </summary>
    public Task<ChildWorldZoneResponse> GetWorldZoneStatus(
        ChildWorldZoneInfo request,
        Action<float>? onProgress = null
    ) =>
        WithRequestId("in GetWorldZoneStatus", Constants.CHILD_WORLD_ZONES_URL, request)
            .Reporting(onProgress)
            .Then("in GetWorldZoneStatus Then")
            .WhenUnbuildable("ChildWorldZones data error. Please contact administrator.")
            .Send<ChildWorldZoneResponse>("ChildService: GetWorldZoneStatus ex: ");

    /// <summary>
    /// Sent without a fresh request id, so the default header still holds the one from the last
    /// call that set it, if there was one.
    /// </summary>
    public async Task<WelcomeGameResponse> WelcomeGameStatus(ChildNextGamesRequest request)
    {
        // Built before the call because it serves twice: as the prefix for a request that cannot
        // be built, and as the line logged for any failure. Its time is therefore when the request
        // began, while the success line shows when the reply came.
        var failed = $"{Clock.Now} : Welcome Game API failed.";
        var reply = await ApiRequest.Post(Constants.WELCOME_GAME_API, request).Send<WelcomeGameResponse>(failed + " ");
        var line = reply.HasData
            ? $"{Clock.Now} : Welcome game response : showWelcomeGame{reply.Data.showWelcomeGame}"
            : failed;
        // Send has already cleared success when data is missing, so the failure text is the one
        // logged as an error.
        DebugLog(line, isError: !reply.success);
        return reply;
    }

    /// <summary>
    /// The id is appended straight to the address, so the constant must end where an id can follow.
    /// An empty avatar list still counts as a success.
    /// </summary>
    public Task<GetChildAvatarResponse> GetAvatar(int child_id, Action<float>? onProgress = null)
    {
        DebugLog("in GetAvatar for child :" + child_id);
        return ApiRequest
            .Get(Constants.GET_CHILD_AVATAR_URL + child_id)
            .Reporting(onProgress)
            .Then("in GetAvatar Then")
            .WhenUnbuildable("Please contact administrator")
            .Send<GetChildAvatarResponse>("ChildController:GetAvatar ex: ");
    }

    public Task<SetAvatarResponse> SetAvatar(Avatar avatar)
    {
        DebugLog("in SetAvatar:" + Json.Serialize(avatar));
        return ApiRequest
            .Post(Constants.SET_AVATAR_URL, avatar)
            .Then("in SetAvatar Then")
            .Send<SetAvatarResponse>("ChildController:SetAvatar ex: ");
    }

    /// <summary>
    /// The picture travels as a form with the child's id beside it. A FormBody is posted as it is,
    /// not as JSON, and gets the time limit for file operations instead of the usual one.
    /// </summary>
    public Task<SendChildAvatarImageResponse> SendChildAvatarImage(int child_id, string fileName, byte[] picture)
    {
        DebugLog("in SendChildAvatarImage:" + fileName);
        return ApiRequest
            .Post(
                Constants.EDIT_CHILD_AVATAR_URL,
                new FormBody().Field("child_id", $"{child_id}").File("avatar_icon", picture, fileName)
            )
            .Then(Then)
            .Send<SendChildAvatarImageResponse>("ChildController:SendChildAvatarImage ex: ");
    }

    /// <summary>Uploads a child's drawing.</summary>
    public Task<TembraGameFileResponse> SendGameFile(string fileName, byte[] picture)
    {
        // Only the file name is logged, not the picture's bytes. The form has no child id, unlike
        // the avatar upload.
        DebugLog("in SendSession:" + fileName);
        return ApiRequest
            .Post(Constants.UPLOAD_GAME_IMAGE_URL, new FormBody().File("gameImage", picture, fileName))
            .Then(Then)
            .Send<TembraGameFileResponse>("ChildController:SendGameFile ex: ");
    }

    /// <summary>
    /// The whole record is written to the debug log before it is sent.
    /// </summary>
    public Task<NoRewardEventSessionResponse> SendNoRewardEventSession(NoRewardEventSession noReward)
    {
        DebugLog("in SendNoRewardEventSession:" + Json.Serialize(noReward));
        return ApiRequest
            .Post(Constants.NOREWARD_EVENT_CHILD_URL, noReward)
            .Then(Then)
            .Send<NoRewardEventSessionResponse>("ChildController:SendNoRewardEventSession ex: ");
    }

    /// <summary>
    /// Saving and loading must both take the path from PersonalFiles.AvatarsOf, or a child's saved
    /// avatars would not be found again.
    /// </summary>
    public void SaveChildAvatarData(ChildAvatar avatar, int child_id) =>
        DataSaver.SaveData(avatar, PersonalFiles.AvatarsOf(child_id));

    /// <summary>The cached avatars of a child; none when nothing readable is cached.</summary>
    public ChildAvatar LoadChildAvatarData(int child_id)
    {
        // Callers get an empty ChildAvatar rather than null, so a missing cache looks the same as
        // one without avatars.
        if (DataSaver.LoadData<ChildAvatar>(PersonalFiles.AvatarsOf(child_id)) is not { } avatar)
            return new ChildAvatar();

        DebugLog("LoadAvatarData of : " + child_id);
        return avatar;
    }

    /// <summary>The new id stays in the default headers until the next of these calls replaces it.</summary>
    private static ApiRequest WithRequestId(string entryLine, string url, object body)
    {
        // The same id goes into the log line and the header, which lets a logged body be matched
        // to its request.
        var id = Guid.NewGuid().ToString();
        DebugLog($"{entryLine} : {id} : \n reqSession:  {Json.Serialize(body)}");
        // This must happen before the caller reaches Send, which is why the request is returned
        // unsent.
        Http.DefaultHeaders[RequestHeadersConstants.ClientRequestId] = id;
        return ApiRequest.Post(url, body);
    }
}
