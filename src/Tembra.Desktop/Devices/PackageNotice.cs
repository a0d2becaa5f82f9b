using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.Desktop.Devices;

/// <summary>A computer's stand-in for a package installer: it says where the update lies, and never runs it.</summary>
internal sealed class PackageNotice : IInstaller
{
    private const float NoticeWidth = 680;

    public bool HasPermissionForAppInstall => true;

    public bool TakesOver => false;

    public void AskForInstallPermission() { }

    public void Install(string packagePath)
    {
        var owner = new SceneObject(nameof(PackageNotice));
        owner.KeepAcrossLoads();
        var notice = new Announcement
        {
            Cancelled = owner.Destroy,
            Body =
            {
                Children =
                [
                    new Paragraph("Tembra does not install it. You will find it here:"),
                    new Label(packagePath, TypeScale.Label),
                ],
            },
            Buttons = { Children = [new PrimaryButton("Okay") { Clicked = owner.Destroy }] },
        };
        owner.Add(
            new Canvas
            {
                SortingLayer = SortingLayer.Overlay,
                Order = short.MaxValue,
                Children = [notice],
            }
        );
        notice.Show();
    }

    /// <summary>Screens come and go beneath it while Tembra starts, so it takes the keyboard back from them.</summary>
    private sealed class Announcement() : Dialog("An update has been downloaded", NoticeWidth)
    {
        protected override void OnUpdate()
        {
            if (Focus.Trap == this && Focus.Selected?.IsInside(this) != true)
                Show();
        }
    }
}
