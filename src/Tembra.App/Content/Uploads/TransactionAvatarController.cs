using Tembra.App.Hub.Reward;

namespace Tembra.App.Content.Uploads;

/// <summary>Avatars that the backend has not confirmed: the latest of each child.</summary>
public sealed class TransactionAvatarController()
    : UploadPass<TransactionAvatar>("TransactionControllerAvatar: sendDataAndCleanQueueAvatars ex: ")
{
    private readonly RecordFileQueue<TransactionAvatar> queue = new(
        "transactionavatar",
        record => record.avatars.child_id is not 0 and var child ? child : null
    );

    public override IReadOnlyList<TransactionAvatar> Pending => queue.Records;

    /// <summary>The child's avatar that is still on its way; null when none is.</summary>
    public Avatar? WaitingFor(int child) => EntryOf(child)?.avatars;

    /// <summary>A look names only what is worn, so it takes over the prizes of the record that it replaces.</summary>
    public void AddAndSave(Avatar avatar)
    {
        Settings.DebugLog("Transaction: Save");
        if (avatar.child_id != 0)
            queue.Add(new() { avatars = avatar.WithPrizesOf(WaitingFor(avatar.child_id)) });
    }

    /// <summary>
    /// Sends an avatar at once. It is queued first, so that it outlives a crash and replaces any older one.
    /// </summary>
    public async Task<SetAvatarResponse> AddAndSend(Avatar avatar)
    {
        AddAndSave(avatar);
        var entry = EntryOf(avatar.child_id);
        var answer = await SecondTry.Of(() => new ChildService().SetAvatar(entry?.avatars ?? avatar));
        if (entry is not null && answer is { HasData: true, Data.Count: > 0 })
            queue.Remove(entry);
        return answer;
    }

    protected override async Task Send(TransactionAvatar entry)
    {
        Settings.DebugLog("in sendDataAndCleanQueueAvatars");
        var answer = await new ChildService().SetAvatar(entry.avatars);
        Settings.LogAnswer("Save Avatar OnSetAvatar: ", answer);
        UploadQueues.Report($"Avatar {entry.avatars.child_id}", answer);
        if (answer.success)
            queue.Remove(entry);
    }

    private TransactionAvatar? EntryOf(int child) => Pending.FirstOrDefault(queued => queued.avatars.child_id == child);
}
