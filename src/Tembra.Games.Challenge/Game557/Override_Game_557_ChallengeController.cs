/*
 * Supplies two figures to StoreysController and returns the camera to height 0 on request.
 */
using Tembra.Games.Sets.Storeys;

namespace Tembra.Games.Challenge.Game557;

/// <summary>The camera comes back down from the roof.</summary>
public sealed class Override_Game_557_ChallengeController : StoreysController
{
    private const double SnapDelay = 0.5;

    public required FigureMaterial AvatarMaterial;
    public required FigureMaterial HostMaterial;

    protected override FigureMaterial[] Figures => [AvatarMaterial, HostMaterial];

    public void SnapCameraToOriginalPosition() =>
        Run(async () =>
        {
            // Lets a camera move that is still running finish first, as it could otherwise
            // overwrite the height set here.
            await WaitForSecondAsync(SnapDelay);
            Camera.Main.Owner.Position = Camera.Main.Owner.Position with { Y = 0 };
        });
}
