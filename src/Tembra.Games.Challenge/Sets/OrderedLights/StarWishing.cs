namespace Tembra.Games.Challenge.Sets.OrderedLights;

/// <summary>The ending of the ordered-tap games, in which stars come out and the child taps one.</summary>
public static class StarWishing
{
    private static readonly Line MakeAWish = new("Tap a star and make a wish!", "¡Toca una estrella y pide un deseo!");

    /// <summary>Stars that are hidden, and take no tap, until the last round is over.</summary>
    public static SceneObject[] WishingStars(
        this Stage stage,
        Func<InteractionManager> input,
        params Vector2[] places
    ) =>
        Array.ConvertAll(
            places,
            place =>
            {
                var star = stage.Prop(Controls.GoldStar, place, size: 1.6f).AsOption(input()).Animated(Motions.Sway);
                star.Require<Collider>().Enabled = false;
                return star.Hidden();
            }
        );

    /// <summary>Writes the section between the last round and the ending.</summary>
    public static Section WaitsForAStar(this Stage stage, LightsController game)
    {
        var wishing = stage.Encore = stage.Script.Section("stars");
        Array.ForEach(
            game.stars,
            star => wishing.Speech.Show(star).Play(star, Motions.PopIn).Sound(Sounds.Sparkle).Wait(0.3)
        );
        wishing.Speech.Say(MakeAWish);
        wishing.End = game.EndGameFunction;
        stage.Key.Ending.Add(new Turn(Move.Tap(game.stars[0])) { When = () => game.waitfortouch });
        return wishing;
    }
}
