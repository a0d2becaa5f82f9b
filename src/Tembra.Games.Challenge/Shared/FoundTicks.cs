namespace Tembra.Games.Challenge.Shared;

/// <summary>The tick that a found option wears: the second child of its parent, which fades with the option.</summary>
internal static class FoundTicks
{
    extension(OptionDataContainer option)
    {
        public SpriteRenderer Marker => option.interactionObject.Parent!.Children[1].Picture();
    }

    /// <summary>Gives every option its marker. Call it once the options are staged, and hide what it returns.</summary>
    public static SpriteRenderer[] AddMarkers(this Stage stage) =>
        [
            .. stage
                .Rounds.SelectMany(round => round.Options)
                .DistinctBy(option => option.Object)
                .Select(option =>
                {
                    var (holder, corner) = (option.Object.Parent!, option.Look!.Whole.Size / 2 - new Vector2(0.25f));
                    var marker = stage.Prop(Controls.Tick, holder.Position + corner, size: 0.9f, holder, order: 25);
                    marker.Add(new FadesWith { Leader = option.Object.Picture() });
                    return marker.Picture();
                }),
        ];
}
