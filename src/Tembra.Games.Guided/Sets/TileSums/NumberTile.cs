namespace Tembra.Games.Guided.Sets.TileSums;

/// <summary>A number in the tray. What the child carries away is a copy that lies on top of it.</summary>
public record NumberTile(SpriteRenderer digitBox, SpriteRenderer optionDigit, SpriteRenderer dragDigit)
{
    public bool CanBeTaken
    {
        set => dragDigit.Owner.Require<Collider>().Enabled = value;
    }
}
