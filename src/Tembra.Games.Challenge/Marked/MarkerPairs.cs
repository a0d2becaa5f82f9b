namespace Tembra.Games.Challenge.Marked;

/// <summary>For the games whose options wear two markers, as their first two children.</summary>
internal static class MarkerPairs
{
    public static void ShowMarkers(this OptionDataContainer option, bool shown) =>
        option.interactionObject.Children[0].Active = option.interactionObject.Children[1].Active = shown;

    /// <summary>Gives every option a twinkle to follow its mark. All rounds must share their options.</summary>
    public static void AddTwinkles(this Stage stage) =>
        stage.Rounds[0].Options.ForEach(option => Fx.Twinkle.CreateHidden(option.Object));
}
