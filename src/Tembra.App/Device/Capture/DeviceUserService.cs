using Tembra.App.Device.DataBank;

namespace Tembra.App.Device.Capture;

/// <summary>Who uses the device: its own account, and whoever is signed in to Tembra.</summary>
public sealed class DeviceUserService() : FactService<DeviceUserEntity>(path => new DeviceUserTable(path))
{
    /// <summary>What a tablet without an account calls its user.</summary>
    private const string Nobody = "somebody";

    public async Task CaptureAndSaveDeviceUserInfo()
    {
        var account = await Ask(hardware => hardware.ReadAccount());
        var user = dataController.user;
        await SaveToDB(
            new DeviceUserEntity
            {
                tembra_user_email = user?.email ?? "",
                _tembraUserId = $"{user?.id}",
                name = DeviceFacts.Current.IsAndroid && account.Name.Trim() == Nobody ? "" : account.Name,
                email = account.Email,
                phone_number = account.Phone,
            }
        );
    }

    public Task<DeviceUserEntity?> GetDeviceUserInfoFromDB() => Latest();
}
