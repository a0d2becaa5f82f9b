/*
 * Stores avatars as rows of avatar_styles, checked against the wardrobe, and builds the nested
 * reply from them. A save passes each style sent through Own and then answers with what Avatars
 * reads back, the same shape that the get route returns. A row's id is both its identity in the
 * reply and its place in the order, so it can change with a save. The avatar's picture is
 * separate: it is uploaded on its own and noted on the child's user row.
 */
using Tembra.Server.Catalogue;
using Tembra.Server.Classes;
using Tembra.Server.Storage;
using Tembra.Server.Web;

namespace Tembra.Server.Play;

/// <summary>Keeps each child's avatar: the styles they own, the ones they wear, and its picture.</summary>
internal sealed class AvatarEndpoints(
    Database db,
    Roster roster,
    PictureStore pictures,
    IReadOnlyList<WardrobeCategory> wardrobe
) : IEndpoints
{
    public void Map(Api api)
    {
        api.Get("child/getavatar/{id}", call => Avatars(roster.OwnChild(call.Caller, call.Id)));
        api.Post("child/addavatar", Save);
        api.Post("child/addavatarimage", SetPicture);
    }

    /// <summary>A save may list only what is worn, so it is merged: styles won earlier stay the child's.</summary>
    private object[] Save(Call call)
    {
        var child = roster.OwnChild(call.Caller, call.Body.Int("child_id"));
        foreach (var item in call.Body.List("avatarItem"))
        foreach (var style in item.List("avatarStyle"))
            Own(child, item.Int("master_avatar_item_id"), style);
        return Avatars(child);
    }

    /// <summary>
    /// The row has to exist before it can be moved to the end or put on, hence the order of the
    /// statements. Moving gives it the highest id of the whole table plus one: with 9 as the
    /// highest, row 4 becomes 10. That happens only if a colour was sent.
    /// </summary>
    private void Own(int child, int category, Fields sent)
    {
        // An unknown category leaves no styles to search, so it ends in the same refusal as an
        // unknown style.
        var styles = wardrobe.FirstOrDefault(one => one.Id == category)?.Styles;
        var style =
            styles?.FirstOrDefault(one => one.Id == sent.Int("master_avatar_style_id")) ?? throw NotInWardrobe();
        // Stays null if no colour is selected; of several selected, the last one counts.
        int? colour = null;
        foreach (var variant in sent.List("avatarSubStyle").Where(one => one.Int("is_selected") != 0))
            colour =
                style.Colours.FirstOrDefault(one => one.Id == variant.Int("master_avatar_sub_style_id"))?.Id
                ?? throw NotInWardrobe();

        // A new style starts as not worn. For one already owned, COALESCE keeps the stored colour
        // when none was sent: 5 stays 5, but is replaced if 7 comes.
        db.Execute(
            $"""
            INSERT INTO avatar_styles (child_id, category_id, style_id, colour_id, worn) VALUES ({child}, {category}, {style.Id}, {colour}, 0)
            ON CONFLICT DO UPDATE SET colour_id = COALESCE(excluded.colour_id, colour_id)
            """
        );

        // The styles are listed in the order in which they were last put on: under a hat, the last hair shows.
        db.Execute(
            $"UPDATE avatar_styles SET id = (SELECT MAX(id) + 1 FROM avatar_styles) WHERE child_id = {child} AND style_id = {style.Id} AND {colour} IS NOT NULL"
        );
        // One statement puts this style on and takes the category's others off, as the comparison
        // gives 1 or 0. A style sent as not selected keeps its worn state; it comes off only when
        // another of its category is put on.
        if (sent.Int("is_selected") != 0)
            db.Execute(
                $"UPDATE avatar_styles SET worn = (style_id = {style.Id}) WHERE child_id = {child} AND category_id = {category}"
            );
    }

    private static Refusal NotInWardrobe() =>
        Refusal.Invalid("The avatar wears something that is not in the wardrobe.");

    /// <summary>The child's one avatar, or none before they have made it.</summary>
    private object[] Avatars(int child)
    {
        var owned = db.Query($"SELECT * FROM avatar_styles WHERE child_id = {child} ORDER BY id");
        // Items have no rows of their own, so each borrows the lowest row id among its styles.
        // Rows 4 and 9 of one category and 6 of another give items 4 and 6, with styles 4 and 9
        // under the first.
        var items =
            from category in owned.GroupBy(style => style.Int("category_id"))
            let id = category.First().Int("id")
            select new
            {
                avatar_item_id = id,
                avatar_id = child,
                master_avatar_item_id = category.Key,
                is_selected = 1,
                avatarStyle = category.Select(style => Style(style, id)),
            };
        return owned.Count == 0
            ? []
            :
            [
                new
                {
                    avatar_id = child,
                    child_id = child,
                    master_avatar_id = 1,
                    is_selected = 1,
                    avatarItem = items,
                },
            ];
    }

    private static object Style(Row style, int itemId)
    {
        var id = style.Int("id");
        // Only the chosen colour is stored, so the list has one entry, under the style's own row
        // id, or none.
        object[] colours = style["colour_id"] is { } colour
            ?
            [
                new
                {
                    avatar_sub_style_id = id,
                    avatar_style_id = id,
                    master_avatar_sub_style_id = colour,
                    is_selected = 1,
                },
            ]
            : [];
        return new
        {
            avatar_style_id = id,
            avatar_item_id = itemId,
            master_avatar_style_id = style.Int("style_id"),
            is_selected = style.Int("worn"),
            avatarSubStyle = colours,
        };
    }

    private Row SetPicture(Call call)
    {
        var child = roster.OwnChild(call.Caller, call.Body.Int("child_id"));
        db.Execute(
            $"UPDATE users SET avatar_icon = {pictures.Replace(child, "avatar", call.File("avatar_icon"))} WHERE id = {child}"
        );
        return roster.Child(child);
    }
}
