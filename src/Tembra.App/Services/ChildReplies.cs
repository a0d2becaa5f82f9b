/*
 * Gives each child call its own reply type, mostly by naming the data its payload carries.
 * ApiResult's completeness check then decides whether a reply that claims success really is one.
 */
namespace Tembra.App.Services;

public sealed class ChildNextGamesResponse : ApiResult<ChildNextGames>;

public sealed class TembraSessionResponse : ApiResult<ChildNextGames>;

public sealed class GetChildAvatarResponse : ApiResult<List<Avatar>>;

public sealed class SetAvatarResponse : ApiResult<List<Avatar>>;

public sealed class SendChildAvatarImageResponse : ApiResult<Child>;

public sealed class NoRewardEventSessionResponse : ApiResult<string>;

public sealed class TembraGameFileResponse : ApiResult<string>
{
    /// <summary>
    /// The usual check rejects only null; this one also turns an empty string into a failure.
    /// </summary>
    internal override bool IsComplete => !string.IsNullOrEmpty(Data);
}

public sealed class WelcomeGameResponse : ApiResult<WelcomeGameResponse.ResultData>
{
    public sealed class ResultData
    {
        public bool showWelcomeGame;
        public bool hasSeenIntroAnimation;
    }
}

/// <summary>
/// An int cannot be null, so any payload passes the completeness check, even one holding 0.
/// </summary>
public sealed class TransitionInfoResponse : ApiResult<int>;

public sealed class ChildWorldZoneResponse : ApiResult<ChildWorldZones>;

public sealed class InCloseCaptionResponce : ApiResult<CloseCaptionModel>;

public sealed class InGameStopResponse : UncheckedResult<string>;
