namespace Tembra.Games.Sets.Solids;

/// <summary>A word that answers for the option above it when it is tapped.</summary>
public abstract class NameTag : InteractionManager
{
    public required int name_SeqId;

    protected override void OnStart() => sequanceId = name_SeqId;

    /// <summary>A child may as well bring the word to the shape that it names.</summary>
    public override void Release()
    {
        if (Option?.interactionObject.IsPulledOnto() is true)
            Tap();
    }
}

/// <summary>A focus frame that reaches down over an option's name tag.</summary>
public abstract class NameTagBorder : SpriteBorder
{
    public float minusYoffset = 2.5f;

    protected override Bounds AreaOf(SpriteRenderer picture) =>
        new(picture.LocalBounds.Min - Vector2.UnitY * minusYoffset, picture.LocalBounds.Max);
}

/// <summary>Writes the name of each shape on offer on a block under its feet.</summary>
public static class NameTags
{
    /// <summary>How far a tag reaches below the shape that it names.</summary>
    public const float Reach = 1.4f;

    private static readonly Vector2 Size = new(3.4f, 1.3f);

    public static Sprite NameOf(this Stage stage, StagedOption option)
    {
        var shape = (Shape)option.Choice.Value;
        var name = stage.Language == Language.Spanish ? shape.Spanish.Name : shape.English.Name;
        return Cards.Blank(Hue.Blue, Size.X * Screen.PixelsPerUnit, Size.Y * Screen.PixelsPerUnit).With(name);
    }

    public static SceneObject Tag(this Stage stage, StagedOption option, NameTag input, SceneObject parent)
    {
        var feet = option.Home + Vector2.UnitY * option.Look!.Whole.PaintedBounds.Min.Y;
        var tag = stage.Prop(stage.NameOf(option), feet - Vector2.UnitY * Size.Y / 2, parent: parent).Touchable();
        tag.Tag = Scenery.PointerOnly;
        tag.Add(input);
        tag.Add(new FadesWith { Leader = option.Object.Picture() });
        return tag;
    }
}
