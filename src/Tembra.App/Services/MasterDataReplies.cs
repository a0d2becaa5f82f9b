/*
 * Gives each kind of reference data a reply type of its own over ApiResult, so that one type
 * argument to a fetch settles both the reply and its data.
 */
namespace Tembra.App.Services;

public sealed class FetchGameResponse : ApiResult<MasterGameCollection>;

public sealed class MasterClassroomResponse : ApiResult<MasterClassdata>;

public sealed class MasterSettingsResponse : ApiResult<MasterSettingsData>;

public sealed class MasterChildFormResponse : ApiResult<MasterChildFormCollection>;

public sealed class MasterAvatarResponse : ApiResult<MasterAvatarCollection>;

public sealed class MasterMilestonesResponse : ApiResult<MasterMilestonesCollection>;

public sealed class AppPackageResponse : ApiResult<PackageDetails>;
