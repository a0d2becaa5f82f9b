/*
 * Renders a single picture with two rows of avatars, front views above and the others below, one
 * avatar for each entry in the move list. A fresh headless host loads the scene, and triggers are
 * set while it loads. Running the host for 0.4 seconds afterwards catches the moves under way.
 */
using Tembra.App.Avatars;
using Tembra.Art.Backdrops;
using Tembra.Art.Children;
using Tembra.Headless;

namespace Tembra.Tools.Shots;

/// <summary>The avatar in the middle of its moves, from the front and from the side.</summary>
public sealed class AvatarShots() : ShotSource("avatar")
{
    private static readonly string[] Moves =
    [
        "Ges1",
        "Wave",
        "Cheer",
        "Clap",
        "StarJump",
        ChildMoves.LookUp,
        "Av_F_Sitting_Idle",
    ];

    public override IEnumerable<Shot> Shots() => [new("moves", Render)];

    private static SkiaSharp.SKImage Render()
    {
        using var host = new TestHost();
        host.Load(() =>
        {
            Setting.Meadow.Build();
            foreach (var view in Enum.GetValues<ChildView>())
            foreach (var (place, move) in Moves.Index())
            {
                var look = AvatarDataObject.Default();
                (look.AvatarHairstyle, look.AvatarShirt, look.AvatarPant) = (place + 1, 3 * place + 1, 2 * place + 1);
                // Steps of seven vary the tones, and the remainder keeps the index inside the
                // list: place 6 asks for 47 % Count.
                look.AvatarBodyColor = Wardrobe.SkinTones[(place * 7 + 5) % Wardrobe.SkinTones.Count];
                var avatar = AvatarRig.Create(view, look: look);
                // Subtracting 3 centres seven moves, from x -6.75 to 6.75; another move needs a
                // new offset.
                avatar.Owner.Position = new Vector2(2.25f * (place - 3), view == ChildView.Front ? 0 : -4.6f);
                avatar.Mouth.Label = ChildLayers.Mouth.Labels.ElementAt(place % 6);
                avatar.Animator.SetTrigger(move);
            }
        });
        host.Run(0.4);
        return host.Screenshot();
    }
}
