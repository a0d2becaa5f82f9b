/*
 * Gives the inherited picture queue what is particular to drawings: an entry is simply the file's
 * path, and an upload yields the backend's answer text, or null when it fails.
 */
using System.Text.RegularExpressions;

namespace Tembra.App.Content.Uploads;

/// <summary>The children's drawings, by path. A drawing is deleted once the backend has it.</summary>
public sealed class TransactionGameFilesController()
    : PictureQueue<TransactionGameFiles, string>(
        "transactiongamefiles",
        record => record.gameFiles,
        "TransactionControllerGameFiles: sendDataAndCleanQueueGameFiles ex: ",
        "In OnSendGameFileResponse : Unable to delete game file. + "
    )
{
    protected override string PathOf(string entry) => entry;

    /// <summary>
    /// The number may not start with zero: DrawingImage12_a.png is claimed by its full path, while
    /// DrawingImage0_a.png gives null.
    /// </summary>
    protected override string? Claim(string path) =>
        Regex.IsMatch(Path.GetFileName(path), "^DrawingImage[1-9][0-9]*_") ? path : null;

    protected override async Task<string?> Upload(string entry, string fileName, byte[] bytes)
    {
        Settings.DebugLog("in sendDataAndCleanQueueGameFiles");
        var answer = await new ChildService().SendGameFile(fileName, bytes);
        Settings.LogAnswer("Transaction: OnSendGameFileResponse: ", answer);
        return answer.success ? answer.Data : null;
    }
}
