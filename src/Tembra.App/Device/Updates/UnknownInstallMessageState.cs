using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Device.Updates;

/// <summary>
/// Asks for the permission to install updates, with a picture of the system's switch going on and off.
/// </summary>
public sealed class UnknownInstallMessageState : Dialog
{
    private const double SecondsPerPicture = 2;

    public readonly Button gotToSettingsButton = new PrimaryButton("Go to Settings", Icons.Sliders);

    private readonly Switch image = new("Allow from this source") { Interactable = false, Look = null };

    public UnknownInstallMessageState()
        : base("An update is ready")
    {
        (Cross.Visible, Cancelled) = (false, null);
        Body.Children =
        [
            new Paragraph(
                "Tembra needs your permission to install it. Turn this switch on in the settings, then come back."
            ),
            image,
        ];
        Buttons.Children = [gotToSettingsButton];
    }

    protected override void OnUpdate() => image.IsOn = (int)(Clock.RealTime / SecondsPerPicture) % 2 == 1;
}
