/*
 * Sets up a word hunt in which four hanging banners carry the options and each round earns one
 * more animal beside the fire. Build hands the stage its props and callbacks up front, and the
 * callbacks pick what belongs to a round by its index.
 */
namespace Tembra.Games.Challenge.Game593;

/// <summary>
/// At the campsite, the child finds words on four banners, and animals gather round the growing fire.
/// </summary>
public sealed class Game593Scene() : ChallengeScene(593, Setting.Campsite, new SightWords(level: 3))
{
    /// <summary>
    /// In round order: index 0 is the guest of the first round, so each round needs an entry here.
    /// </summary>
    private static readonly (Thing Animal, Vector2 Feet, float Size)[] Guests =
    [
        (Pictures.Rabbit, new(2.1f, -3.6f), 1.5f),
        (Pictures.Squirrel, new(-2.1f, -3.6f), 1.5f),
        (Pictures.Hedgehog, new(4, -3.4f), 1.5f),
        (Pictures.Skunk, new(-3.9f, -3.3f), 1.5f),
        (Pictures.Deer, new(3.1f, -2.3f), 2.3f),
    ];

    public override Sprite Icon => Pictures.Fire;
    protected override Line Story => new("Who will come to our campfire?", "¿Quién vendrá a nuestra fogata?");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Override_Game_593_ChallengeController());
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Banner,
                Layout = Layout.WashingLine(3.1f),
                Motion = Motions.Sway,
            }
        );
        stage.Reunites(round => round.Answer.Resting(Posture.Floats), level: 1.1f, step: 2.3f, size: 2.1f);
        stage.Prop(OutdoorArt.Firewood(), new Vector2(0, -3.2f), order: 2);
        // The pivot at the bottom centre keeps the foot of the fire on the wood while it grows and
        // breathes.
        var fire = stage.Prop(Pictures.Fire.Sprite.WithPivot(0.5f, 0), new Vector2(0, -2.95f), size: 2.5f);
        stage.Grows(fire.Animated(Motions.Breathe), Sounds.Whoosh, from: 0.45f);
        stage.Earns(
            round =>
            {
                var (animal, feet, size) = Guests[round.Index];
                var guest = stage.Standing(animal, feet, size);
                // Guests on the left are mirrored: the squirrel at -2.1 is, the rabbit at 2.1 is
                // not.
                guest.Picture().FlipX = feet.X < 0;
                return guest;
            },
            Sounds.Rustle
        );
    }
}
