namespace Tembra.App.Avatars;

/// <summary>Saves a look as a child's avatar. What the backend does not confirm waits in the upload queue.</summary>
public static class AvatarSaving
{
    /// <summary>The child's avatars as the backend now holds them, or null when the record stays queued.</summary>
    public static async Task<ChildAvatar?> Save(AvatarDataObject look, int childId)
    {
        var store = dataController;
        var savingAvatar = look.ToRecord(childId, store.masterAvatarCollection ?? new());
        var answer = await store.transactionControllerAvatar.AddAndSend(savingAvatar);
        Settings.DebugLog("Save Avatar setAvatarResponse:" + Json.Serialize(answer));
        if (answer.HasData && answer.Data.Count > 0)
        {
            Settings.DebugLog("in OnSetAvatar Saved successfully ");
            return new ChildAvatar { avatar = answer.Data };
        }

        var reason = answer.error.message is "" ? answer.payload?.message : answer.error.message;
        Settings.DebugLog("in OnSetAvatar Error: " + reason, Settings.DEBUG_ERROR);
        return null;
    }
}
