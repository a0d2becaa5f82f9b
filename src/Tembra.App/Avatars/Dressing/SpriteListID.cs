namespace Tembra.App.Avatars.Dressing;

/// <summary>A style as the dressing room offers it.</summary>
public sealed record StyleTile(MasterAvatarStyle Style, Sprite Picture);

/// <summary>The tiles of one category: the child's own rewards first, then what everybody has.</summary>
public sealed class SpriteListID
{
    private readonly List<StyleTile> tiles;

    /// <summary>
    /// A style whose picture is not on the device gets no tile. The reward just won goes to the front.
    /// </summary>
    private SpriteListID(IEnumerable<MasterAvatarStyle> styles, int rewardId)
    {
        tiles =
        [
            .. styles
                .Select(style =>
                    DataSaver.loadImageSprite(style.avatar_style_icon) is { } picture
                        ? new StyleTile(style, picture)
                        : null
                )
                .OfType<StyleTile>(),
        ];
        BringRewardToTop(rewardId);
    }

    public static SpriteListID PopulateDressingRoom(
        IReadOnlyList<MasterAvatarStyle> styles,
        Avatar? saved,
        int rewardId
    )
    {
        bool IsWon(MasterAvatarStyle style) =>
            style.is_default_visible == 0
            && saved?.getAvatarItemByMasterId(style.master_avatar_item_id)?.getAvatarStyleByMasterId(style.id)
                is not null;
        return new([.. styles.Where(IsWon), .. styles.Where(style => style.is_default_visible == 1)], rewardId);
    }

    public static SpriteListID PopulateDressingRoom_UnlockedMode(
        IReadOnlyList<MasterAvatarStyle> styles,
        int rewardId
    ) => new(styles, rewardId);

    public int LastPage(int slots) => Math.Max(0, tiles.Count - 1) / slots;

    public IReadOnlyList<StyleTile> Page(int number, int slots) => [.. tiles.Skip(number * slots).Take(slots)];

    private void BringRewardToTop(int rewardId)
    {
        if (tiles.FindIndex(tile => tile.Style.id == rewardId) is > 0 and var reward)
            (tiles[0], tiles[reward]) = (tiles[reward], tiles[0]);
    }
}
