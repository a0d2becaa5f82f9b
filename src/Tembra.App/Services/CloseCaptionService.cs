/*
 * Posts a child's caption setting to the accessibility address and hands back the reply's task at
 * once, leaving the caller to await it and check the outcome.
 */
using static Tembra.App.Core.Settings;

namespace Tembra.App.Services;

/// <summary>Saves a child's caption setting.</summary>
public sealed class CloseCaptionService
{
    public Task<InCloseCaptionResponce> CloseCaptionRequest(CloseCaptionModel setting)
    {
        DebugLog("in Close Caption model:" + Json.Serialize(setting));
        return ApiRequest
            .Post(Constants.ACCESSIBILITY_URL, setting)
            .Then("in Then")
            .WhenUnbuildable(null)
            .Send<InCloseCaptionResponce>("Close Caption log: ");
    }
}
